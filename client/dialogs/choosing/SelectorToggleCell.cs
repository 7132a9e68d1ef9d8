/*
 * Clicks do not toggle the cell; they are only published, with the cell as sender. Setting IsOn
 * writes to the model and announces the change, but the frame, button and colour follow only when
 * OnUpdate runs.
 */
namespace Pellox.Common;

/// <summary>A cell of a <see cref="ToggleCellSelector"/>. It has its full colour only while it could still be added.</summary>
public class SelectorToggleCell : ToggleCell
{
    public CommonPushButton button = null!;
    public Node selectFrame = null!;

    ToggleCellModel? model;

    public override bool IsOn
    {
        get => model is { IsOn: true };
        set
        {
            model?.IsOn = value;
            TownBroker.Current.Publish(new SelectorSelectionChangeMessage());
        }
    }

    public virtual void OnUpdate(ToggleCellModel model, ToggleCellSelector.Parameters parameters)
    {
        this.model = model;
        selectFrame.SetActive(IsOn);
        // At the maximum, a selected cell can still be pressed, so that it can be taken out, while
        // the others are locked.
        button.IsInteractable = IsOn || !parameters.IsMaxSelected;
        SetColor(!IsOn && !parameters.IsMaxSelected);
        if (button.IsOn != IsOn)
            button.IsOn = IsOn;
    }

    public virtual void SetColor(bool isOnColor) => button.SetColor(isOnColor);

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new SelectorCellClickMessage(this)));
}
