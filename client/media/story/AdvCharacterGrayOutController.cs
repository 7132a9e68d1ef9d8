/*
 * Tints the character layers on the stage whenever the text changes, so that the ones picked by
 * the mask stand out. OnChangeText decides whether the page changes the lighting at all,
 * IsLightingCharacter judges a single layer, and Light applies the result. Commands arrive through
 * the broker: a highlight of one character acts at once, while the two "all" commands only raise a
 * flag that the next relighting uses up.
 */
using SkiaSharp;

namespace Pellox.Scenario;

[Flags]
public enum LightingMask { None = 0, Talking = 1, NewCharacterInPage = 2, NoChangeIfTextOnly = 4 }

/// <summary>Lights who speaks and dims the others, unless a command says otherwise.</summary>
public sealed class AdvCharacterGrayOutController : Component
{
    /// <summary>A voice from nowhere changes nothing.</summary>
    static readonly string[] IgnoreGrayoutNames = ["？？？", "???"];

    public StoryEngine engine = null!;
    public LightingMask mask = LightingMask.Talking;
    public SKColor mainColor = SKColors.White;
    public SKColor subColor = SKColors.Gray;
    public float fadeTime = .2f;
    public float fadeOutAllTime = .5f;
    public string[] noGrayoutCharacters = [];

    /// <summary>Who is lit steps in front of the others.</summary>
    public bool enableChangeOrder;

    /// <summary>
    /// The layers present when the page began. One that is missing here counts as new under
    /// NewCharacterInPage.
    /// </summary>
    StoryLayer[] pageBeginLayers = [];
    bool isHighlightAll;
    bool isGrayoutAll;

    protected override void OnCreated()
    {
        // The spread makes a copy, so layers added during the page don't slip into the list.
        engine.PageBegan += () => pageBeginLayers = [.. engine.stage.Layers];
        engine.TextChanged += OnChangeText;
        Broker.Default.Subscribe<AdvCommandHighlightCharacter>(command => Light(layer => layer.Character == command.Character)).AddTo(this);
        Broker.Default.Subscribe<AdvCommandHighlightAll>(_ => isHighlightAll = true).AddTo(this);
        Broker.Default.Subscribe<AdvCommandGrayoutAll>(_ => isGrayoutAll = true).AddTo(this);
        Broker.Default.Subscribe<FadeOutAllMessage>(_ => engine.stage.FadeOutAll(fadeOutAllTime)).AddTo(this);
    }

    void OnChangeText(StoryCharacter? speaker)
    {
        // Without a speaker the Talking rule matches no layer, so the figures are dimmed unless
        // another rule lights them or NoChangeIfTextOnly is set.
        var changesNothing = speaker is null ? mask.HasFlag(LightingMask.NoChangeIfTextOnly) : IgnoreGrayoutNames.Contains(speaker.Label);
        if (mask == LightingMask.None || changesNothing)
            return;
        // Highlight-all wins if both flags are up.
        Light(layer => isHighlightAll || (!isGrayoutAll && IsLightingCharacter(speaker, layer)));
        // Reached only when the page was really relit; after the early return above, a pending
        // flag waits for a later text.
        isHighlightAll = isGrayoutAll = false;
    }

    bool IsLightingCharacter(StoryCharacter? speaker, StoryLayer layer) =>
        (mask.HasFlag(LightingMask.Talking) && layer.Character == speaker)
        || (mask.HasFlag(LightingMask.NewCharacterInPage) && !pageBeginLayers.Contains(layer))
        || noGrayoutCharacters.Contains(layer.Character.Label);

    void Light(Func<StoryLayer, bool> isLit)
    {
        foreach (var layer in engine.stage.Layers)
            layer.Tint(isLit(layer) ? mainColor : subColor, fadeTime);
        if (!enableChangeOrder)
            return;
        // False sorts before true, so lit layers are moved to the end last. The sort is stable and
        // keeps the order within both groups.
        foreach (var layer in engine.stage.Layers.OrderBy(isLit))
            layer.Node.SetAsLastSibling();
    }
}
