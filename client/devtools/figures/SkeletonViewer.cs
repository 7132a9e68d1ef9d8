/*
 * Drives one skeleton figure from a panel of controls. `InitializeViewer` has to run first, as it
 * fills the animation list and connects the controls; from then on a new performer or skeleton
 * type leads to `OnClickLoadButton`, which replaces `Controller`, resets the placement and raises
 * `OnLoaded`. Moving and scaling go through the `Placement` property, which keeps figure, cross
 * lines and number fields in step.
 */
using Korvane.UI;
using Placement = Korvane.UI.SkeletonAnimationController.Parameter;

namespace Pellox.Development;

/// <summary>Asks for a figure to be shown as a battle would.</summary>
public readonly record struct ClickBattleSkillCheckMessage(string Path);

/// <summary>Loads a performer's figure, plays its animations and faces, and lets it be placed by hand or by numbers.</summary>
public sealed class SkeletonViewer : Component
{
    /// <summary>
    /// Compared exactly with the chosen caption; a skill figure ignores this list.
    /// </summary>
    static readonly string[] FacialExpressionNames = ["angry", "blush", "sad", "shocked", "smile"];

    public DebugAvatarSelector unitIdDropdown = null!;
    public CommonPushButtonGroup skeletonType = null!;
    public Dropdown animationType = null!;
    public CommonPushButton loopToggle = null!;
    public TextField scale = null!;
    public TextField positionX = null!;
    public TextField positionY = null!;
    public Node skeletonRoot = null!;
    public Node crossLines = null!;
    public Text assetNameText = null!;
    public TemplateSpawner templateSpawner = null!;

    public SkeletonAnimationController? Controller { get; private set; }
    public LayoutEvent<int> OnLoaded { get; } = new();

    /// <summary>
    /// Without a figure the getter gives a default placement, and a value that is set is not kept.
    /// </summary>
    public Placement Placement
    {
        get => Controller?.CurrentParameter ?? new();
        set
        {
            Controller?.Apply(value);
            // Read back from the controller and not from `value`, so the lines and fields show
            // what the figure really holds.
            crossLines.Rect.Offset = Placement.Position;
            scale.SetSilently($"{Placement.Scale:0.#}");
            positionX.SetSilently($"{Placement.Position.X:0.#}");
            positionY.SetSilently($"{Placement.Position.Y:0.#}");
        }
    }

    bool IsSkill => skeletonType.SelectButton?.Index == 1;

    public void InitializeViewer()
    {
        animationType.Setup(MovingFigure.Animations);
        unitIdDropdown.dropDown.Chosen.AddListener(OnClickLoadButton);
        skeletonType.OnUpdateSelectButton.AddListener(_ => OnClickLoadButton());
        foreach (var field in new[] { scale, positionX, positionY })
            field.EditEnded.AddListener(ReadFields);
        // Comes after the listeners are attached, so that a selection event raised here reaches
        // them.
        skeletonType.SelectedIndex(0);
    }

    public string GetAssetPath(bool isSkill) =>
        ResourcePaths.Format(isSkill ? PathType.SkillSkeletonUnit : PathType.IdleSkeletonUnit, unitIdDropdown.Current.SkeletonId);

    public void OnClickLoadButton()
    {
        // Taken before the spawn, so that the callback names the figure that was requested even if
        // the selection has changed meanwhile.
        var (id, name) = (unitIdDropdown.Current.Id, $"{(IsSkill ? "Skill" : "Idle")}_{unitIdDropdown.Current.SkeletonId}");
        templateSpawner.Spawn<SkeletonAnimationController>(GetAssetPath(IsSkill), skeletonRoot, loaded =>
        {
            // A null `loaded` still removes the old figure and empties the name, and `OnLoaded` is
            // raised all the same.
            Controller?.Node.Destroy();
            (Controller, assetNameText.Value) = (loaded, loaded is null ? "" : name);
            // Has to precede `OnLoaded`, whose listeners may set a placement of their own, as
            // `TestSkeletonEditViewLayer` does.
            OnClickReset();
            OnLoaded.Invoke(id);
        });
    }

    /// <summary>A face plays over what the body does.</summary>
    public void PlayAnimation() =>
        Controller?.Play(animationType.Caption, loopToggle.IsOn, !IsSkill && FacialExpressionNames.Contains(animationType.Caption) ? 1 : 0);

    public void OnClickReset() => Placement = new();

    public void ToggleCrossLines() => crossLines.SetActive(!crossLines.ActiveSelf);

    /// <summary>
    /// Sends the skill figure's path even while the idle one is on show.
    /// </summary>
    public void OnClickBattleSkillCheck() => Broker.Default.Publish(new ClickBattleSkillCheckMessage(GetAssetPath(isSkill: true)));

    /// <summary>
    /// Text that isn't a finite number gives `otherwise`: with a scale of 100, typing "abc" keeps
    /// 100, and the `Placement` setter then writes that back into the field.
    /// </summary>
    static float Read(TextField field, float otherwise) =>
        field.Value.TryParseToFloat(out var number) && float.IsFinite(number) ? number : otherwise;

    void ReadFields() => Placement = new()
    {
        Scale = Read(scale, Placement.Scale),
        Position = new(Read(positionX, Placement.Position.X), Read(positionY, Placement.Position.Y)),
    };
}
