/*
 * Shows a unit's tags as pooled icons and folds them open or shut with a button. Setup may run
 * again for another unit and leaves the fold as it is. OnCreated sets the closed look, and Toggle
 * then flips isOn and plays the animations.
 */
namespace Pellox.Common;

/// <summary>A button that folds out the tags of a unit.</summary>
public sealed class CommonUnitTagWindow : Component
{
    public CommonPushButton button = null!;
    public CanvasGroup content = null!;

    /// <summary>Each ends in the open look.</summary>
    [Below] public List<Tween> animations = [];

    [Below, Prototype] public UnitTagIcon unitTagIconTemplate = null!;

    bool isOn;

    ComponentPool TagPool => field ??= new(unitTagIconTemplate);

    public void Setup(IEnumerable<UnitTagData> tags)
    {
        // Icons go back before new ones are taken, or the former unit's tags would stay in the
        // list.
        TagPool.ReturnAll();
        foreach (var tag in tags)
            TagPool.Get<UnitTagIcon>().Setup(tag);
    }

    protected override void OnCreated()
    {
        // Touches pass through the content while it is closed.
        content.BlocksRaycasts = false;
        animations.ForEach(static animation => animation.Rewind());
        button.OnClickUp.Subscribe(_ => Toggle()).AddTo(this);
    }

    void Toggle()
    {
        content.BlocksRaycasts = isOn = !isOn;
        button.SetStateOn(isOn, isIgnoreEvent: true);
        foreach (var animation in animations)
        {
            if (isOn)
                animation.PlayAnimation();
            else
                animation.PlayBackward();
        }
    }
}

public sealed class UnitTagIcon : Component
{
    [Below] public Text nameText = null!;

    public void Setup(UnitTagData tag) => nameText.Value = tag.Name;
}
