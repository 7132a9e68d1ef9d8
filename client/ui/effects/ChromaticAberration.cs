/*
 * Carries the settings of a colour-splitting effect from a source component to the images that
 * show it, by message. Enabling a ChromaticAberration publishes it, and a UIChromaticAberration
 * whose scope fits keeps it as its source and turns its image on. The image then copies the
 * source's values into its own material each late update, so changed settings need no new message.
 */
namespace Pellox.Common;

public readonly record struct EnableChromaticAberrationMessage(ChromaticAberration ChromaticAberration);

public readonly record struct DisableChromaticAberrationMessage(ChromaticAberration ChromaticAberration);

/// <summary>While it is on, every matching <see cref="UIChromaticAberration"/> shows its image with the colours drawn apart.</summary>
public sealed class ChromaticAberration : Component
{
    public bool IsGlobal { get; set; } = true;

    /// <summary>Whom it means when it is not global.</summary>
    public string TargetId { get; set; } = "";

    public float Strength { get; set; } = 0.025f;
    public float FlipColorRate { get; set; } = 1;
    public Vector2 Position { get; set; }

    public void UpdateMaterial(Material material)
    {
        material.SetFloat("_Size", Strength);
        material.SetFloat("_PositionX", Position.X);
        material.SetFloat("_PositionY", Position.Y);
        material.SetFloat("_FlipColorRate", FlipColorRate);
    }

    protected override void OnEnabled() => Broker.Default.Publish(new EnableChromaticAberrationMessage(this));

    protected override void OnDisabled() => Broker.Default.Publish(new DisableChromaticAberrationMessage(this));
}

public sealed class UIChromaticAberration() : MaterialEffect(Effects.Chromatic)
{
    public Graphic image = null!;
    public bool isGlobal = true;
    public string id = "";

    ChromaticAberration? source;

    protected override void OnCreated()
    {
        image.Material = Material;
        Follow(null);
        // A global source reaches global images alone; one with TargetId "a" reaches only
        // non-global images whose id is "a". The test runs as the message arrives, so an image
        // inactive at that moment doesn't pick the source up.
        Broker.Default.Receive<EnableChromaticAberrationMessage>().Select(message => message.ChromaticAberration)
            .Where(sender => Node.ActiveInHierarchy && sender.IsGlobal == isGlobal && (isGlobal || sender.TargetId == id))
            .Subscribe(Follow).AddTo(this);
        Broker.Default.Subscribe<DisableChromaticAberrationMessage>(_ => Follow(null)).AddTo(this);
    }

    protected override void OnLateUpdate() => source?.UpdateMaterial(Material);

    /// <summary>
    /// Sets both together, so a null sender stops the material updates and hides the image.
    /// </summary>
    void Follow(ChromaticAberration? sender) => (source, image.Enabled) = (sender, sender is not null);
}
