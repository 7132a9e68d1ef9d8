using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha.Top;

/// <summary>The panel in which the player chooses what a gacha features. The top screen applies the choice, and then closes it.</summary>
public sealed class GachaPickupSelectItem : Component
{
    public Text titleText = null!;
    public Text commentText = null!;
    public Text endAtText = null!;
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton closeButton = null!;
    public Tween pickupSelectAnimation = null!;
    public float delayCloseTime = .1f;

    readonly RoutineSlot closing = new();
    PickUpListModel.PickUpDetail[] pickupDetails = [];
    int selectedId;
    bool isRankup;

    public void Setup(GachaMenuMenuGroup menuGroup, PickUpListModel.PickUpDetail[] details, PickUpListModel.PickUpDetail selected)
    {
        (pickupDetails, selectedId, isRankup) = (details, selected.LineupGroupId, menuGroup.GachaType == GachaType.rankup_gacha);
        Node.SetActive(true);
        endAtText.SetOrHide(menuGroup.HasEndAt ? menuGroup.EndAt : null);
        titleText.SetLocalizationKey(isRankup ? "gacha.choose.prize" : "gacha.choose");
        commentText.SetLocalizationKey(
            menuGroup.GachaPickupType == GachaPickupType.memoria ? "gacha.choose.memoria"
            : isRankup ? "gacha.choose.rankup"
            : "gacha.choose.item");
        scroll.Setup(details.Length);
        scroll.ScrollToTop();
        pickupSelectAnimation.PlayAnimation();
    }

    protected override void OnCreated()
    {
        scroll.Fill<GachaPickupSelectItemCell>(cell => cell.Setup(pickupDetails[cell.Index], selectedId));
        closeButton.OnClickUp.AddListener(() => Choose(selectedId));
        this.WhileShown<ClickPickupSelectMessage>(message => OnClickPickupSelect(message.LineupGroupId));
        this.WhileShown<ClosePickupSelectMessage>(message => closing.Start(this, DelayClose(message.LineupGroupId)));
    }

    protected override void OnEnabled() =>
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, Node.GetAbove<Canvas>(), closeButton.Click));

    protected override void OnDisabled() => Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));

    static void Choose(int lineupGroupId) => TownBroker.Current.Publish(new PickupSelectMessage(lineupGroupId));

    void OnClickPickupSelect(int lineupGroupId)
    {
        if (!isRankup || lineupGroupId == selectedId)
        {
            Choose(lineupGroupId);
            return;
        }
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("dialog_title_confirm"),
            Message = LocalizationText.Get("gacha.choose.anew"),
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            PrimaryButton = LocalizationText.Get("gacha.choose.change"),
            PrimaryButtonAction = () => RoutineRunner.Run(ChooseOnceShown(lineupGroupId), this),
        });
    }

    IEnumerator ChooseOnceShown(int lineupGroupId)
    {
        yield return Wait.Until(() => Node.ActiveInHierarchy && ViewDirector.Current.IsIdle);
        Choose(lineupGroupId);
    }

    IEnumerator DelayClose(int chosenId)
    {
        selectedId = chosenId;
        scroll.Refresh();
        using (this.BlockTaps())
        {
            yield return Wait.Seconds(delayCloseTime);
            pickupSelectAnimation.PlayBackward();
            yield return Wait.While(() => pickupSelectAnimation.IsMoving);
        }
        Node.SetActive(false);
    }
}

public sealed class GachaPickupSelectItemCell : InfiniteGridCell
{
    public GachaPrize prize = null!;
    public CommonPushButton button = null!;

    int lineupGroupId;

    public void Setup(PickUpListModel.PickUpDetail detail, int selectedId)
    {
        lineupGroupId = detail.LineupGroupId;
        prize.Setup(detail.DefaultSelectModel.ItemType, detail.DefaultSelectModel.ItemId);
        button.IsOn = lineupGroupId == selectedId;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickPickupSelectMessage(lineupGroupId)));
    }
}
