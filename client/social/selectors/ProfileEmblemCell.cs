namespace Korvane.Town.Profile;

/// <summary>A nickname to choose. Its states are grey while it is not owned, and on or "other" while one of the tabs wears it.</summary>
public sealed class ProfileEmblemCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public ProfileEmblem emblem = null!;
    public Text descriptionText = null!;
    public Node wornMark = null!;
    public Text selectText = null!;

    ProfileEmblemModel model = null!;

    /// <param name="wornAs">None for a nickname that is not worn.</param>
    public void Setup(ProfileEmblemModel model, EmblemTabType? wornAs, EmblemTabType currentTab)
    {
        this.model = model;
        emblem.Setup(model.Emblem);
        descriptionText.Value = model.Emblem.Description;
        button.SetColor(model.HasEmblem);
        button.SetStateOn(wornAs == currentTab, isIgnoreEvent: true);
        Node.SetState("other", wornAs is not null && wornAs != currentTab);
        wornMark.SetActive(wornAs is not null);
        selectText.SetLocalizationKey(wornAs == EmblemTabType.Main ? "card.emblem.main" : "card.emblem.sub");
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (!model.HasEmblem)
            this.ShowLocalizedToast("thumbnail.unowned");
        else if (wornMark.ActiveSelf)
            Broker.Default.Publish(new ActiveCommonTooltipMessage(Node, TooltipType.Item, model.Emblem.Id, ItemType.emblem));
        else
            TownBroker.Current.Publish(new ClickProfileEmblemMessage(model));
    });
}

public readonly record struct ClickProfileEmblemMessage(ProfileEmblemModel Model);

public enum EmblemTabType { Main, Sub }
