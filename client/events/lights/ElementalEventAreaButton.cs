namespace Korvane.Town.Live.GameEvent;

/// <summary>One light's night: how far the player has come in it, or on which days it is. It holds the state of its light's name.</summary>
public sealed class ElementalEventAreaButton : Component
{
    public CommonPushButton button = null!;
    public ElementTypeIcon seal = null!;
    public Text nameText = null!;
    public Text noteText = null!;

    public static string BuildConditionText(ElementalEventAreaData area) => LocalizationText.Format(
        "lights.days", string.Join(LocalizationText.Get("lights.and"), area.Conditions.Select(condition => condition.ToConditionText())));

    public void Setup(GameEventElementalEventArea? model, bool isSelected)
    {
        Node.SetActive(model?.Area is not null);
        if (model?.Area is not { } area)
            return;
        var element = area.ConditionalDeckSetting?.ElementType ?? 0;
        Node.SetState($"{element}", true);
        seal.Setup(element);
        button.IsLocked = !area.IsOpen();
        button.SetStateOn(isSelected, isIgnoreEvent: true);
        nameText.Value = area.Name;
        noteText.Value = button.IsLocked ? BuildConditionText(area)
            : model.TopClearedQuest is { } won ? LocalizationText.Format("lights.won", won.Name)
            : LocalizationText.Get("lights.tonight");
    }
}
