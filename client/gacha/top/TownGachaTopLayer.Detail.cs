/*
 * Runs the chosen gacha's part of the screen, from loading its details to filling the stage, page
 * and buttons. RequestDetails takes the details from the cache or the server, and ShowDetails
 * stores them in detailModels and selectDetailModel before SetupUI draws from those fields.
 * HideDetail empties both, after which SetupUI and the message handlers here do nothing. A
 * different lineup goes through OnPickupSelect, which changes it locally or asks the server, and
 * then ends in ShowNewPickup.
 */
using Korvane.Town.Gacha.Messages;
using Korvane.Town.Gacha.Top;

namespace Korvane.Town.Gacha;

// The chosen gacha: its stage, its page and its buttons.
public sealed partial class TownGachaTopLayer
{
    const int DetailsOfAnEquipmentSet = 3;

    public Node detailRoot = null!;
    public GachaBackground background = null!;
    public GachaChangeAnimation gachaChangeAnimation = null!;
    public Text titleText = null!;
    public Text endAtText = null!;
    public Text summaryText = null!;
    public List<GachaOddsLine> oddsLines = [];
    public Node asideIcon = null!;
    public Text asideText = null!;
    public GachaPickUpInformation pickUpInformation = null!;
    public GachaPickupSelectItem pickupSelect = null!;
    public GachaButtonGroup buttonGroup = null!;
    public GachaEquipmentSetButtonGroup equipmentSetButtonGroup = null!;
    public GachaPoint pointReward = null!;
    public GenesisGachaTopButtonGroup genesisGachaTopButtonGroup = null!;

    DetailModelBase[] detailModels = [];
    /// <summary>
    /// In an equipment set this moves to the piece whose button is pressed, so it need not be the
    /// first of detailModels.
    /// </summary>
    DetailModelBase? selectDetailModel;

    protected override DetailModelBase? SelectDetailModel => selectDetailModel;

    /// <summary>
    /// Two equipment details are still drawn as an ordinary page; three or more share the set's
    /// buttons.
    /// </summary>
    bool IsEquipmentSet => GachaPickupType == GachaPickupType.equipment && detailModels.Length >= DetailsOfAnEquipmentSet;

    protected override void UpdateUI() => SetupUI();

    void InitializeDetail()
    {
        genesisGachaTopButtonGroup.pointRewardButton.OnClickUp.AddListener(OnClickPointReward);
        On<ClickPickUpChangeMessage>(_ => OpenPickupSelect());
        On<PickupSelectMessage>(message => OnPickupSelect(message.LineupGroupId));
        // Goes through ShowDetails rather than SetupUI, so that the background follows the newly
        // shown performer too.
        On<ChangePickUpInformationAvatarMessage>(_ =>
        {
            if (selectDetailModel is not null)
                ShowDetails(detailModels, selectDetailModel);
        });
    }

    void HideDetail()
    {
        (detailModels, selectDetailModel) = ([], null);
        detailRoot.SetActive(false);
        emptyRoot.SetActive(false);
        pickupSelect.Node.SetActive(false);
        HideWallet();
    }

    void ShowEmpty() => emptyRoot.SetActive(true);

    void ReloadDetails()
    {
        GachaCache.ClearGachaEntity();
        // The argument is read before RequestDetails clears the field, so what the player has
        // chosen survives the reload.
        RequestDetails(selectDetailModel);
    }

    /// <param name="older">The same gacha as it was, with what the player has chosen in it.</param>
    void RequestDetails(DetailModelBase? older)
    {
        // The older detail matters only when the server is asked; cached details are shown as they
        // were kept.
        HideDetail();
        if (selectMenuGroup is not { } group)
            ShowEmpty();
        else if (GachaCache.DetailsOf(group.id) is [var first, ..] cached)
            ShowDetails(cached, first);
        else
            RequestGachaDetail(group.GachaType, group.id, details => OnRequestGachaDetail(details, older), OnDetailError, ShowEmpty);
    }

    void OnDetailError(ErrorData error)
    {
        ShowErrorToast(error);
        // A gacha that is past its term means the list is out of date too, so the whole list is
        // asked for again.
        if (error.NameType == ErrorNameType.KorvaneGachaOutOfTermError)
            OnOutOfTermError();
    }

    void OnRequestGachaDetail(DetailModelBase[] details, DetailModelBase? older)
    {
        // Any answer, even an empty one, ends the recovery, so a later refusal may fetch the list
        // again.
        isRecovering = false;
        if (details is not [var first, ..])
        {
            ShowEmpty();
            return;
        }
        GachaCache.CacheDetailModels(Properties.MenuId, details);
        Array.ForEach(details, GachaCache.TakeOverCoupon);
        // Choices from before a reload take precedence; the saved lineup is looked up only without
        // them, and only for switching and step-up gachas.
        if (older is not null)
            first.TakeOverChoices(older);
        else if (first is SwitchingGachaDetailModel or StepupGachaDetailModel)
            SelectSavedLineup(first);
        ShowDetails(details, first);
    }

    // Or else every result would quietly put the first lineup back.
    void SelectSavedLineup(DetailModelBase detail)
    {
        var saved = ComponentLocator.Get<GachaSaveManager>().GetSelectLineupGroupId(Properties.MenuId, detail.MenuItemId);
        // A saved lineup that is no longer offered is ignored, and the default stays.
        if (detail.PickUpListModel.PickUpDetails.Any(group => group.LineupGroupId == saved))
            detail.PickUpListModel.ChangeDefaultPickupByLineupGroupId(saved);
    }

    void ShowDetails(DetailModelBase[] details, DetailModelBase selected)
    {
        (detailModels, selectDetailModel) = (details, selected);
        emptyRoot.SetActive(false);
        detailRoot.SetActive(true);
        // A set keeps the background of its first piece, because a press may move the selection to
        // another piece.
        background.Setup((IsEquipmentSet ? details[0] : selected).PickUpListModel.SelectPickUpModel);
        SetupUI();
        gachaChangeAnimation.PlayAnimation();
    }

    void SetupUI()
    {
        if (selectDetailModel is not { PickUpListModel: var pickups } detail || selectMenuGroup is not { } group)
            return;
        UpdatePaymentModels(detailModels);
        SetupPage(group, detail);
        SetupLinks(group, detail);
        couponButton.SetUp(detail);

        pickUpInformation.Node.SetActive(!IsEquipmentSet && pickups.IsPickUpItem);
        if (pickUpInformation.Node.ActiveSelf)
            pickUpInformation.Setup(pickups, detail as RankupGachaDetailModel, isResult: false);
        equipmentSetButtonGroup.Node.SetActive(IsEquipmentSet);
        if (IsEquipmentSet)
            equipmentSetButtonGroup.Setup(detailModels, GachaSceneType.Top);
        // A set has its own button group, so the plain one gets null.
        buttonGroup.SetUp(IsEquipmentSet ? null : detail, GachaSceneType.Top, GachaPickupType);

        var hasChest = pickups.SelectPickUpModel is { IsExistTreasureChest: true };
        genesisGachaTopButtonGroup.Node.SetActive(detail.IsGenesisGacha);
        genesisGachaTopButtonGroup.pointReward.Setup(detail.PointReward, hasChest);
        // The points go to one visible gauge: a Genesis gacha uses the one in its own group, and
        // the plain gauge then gets null.
        pointReward.Setup(detail.IsGenesisGacha ? null : detail.PointReward, hasChest);
        Properties.IsGachaValidState = true;
    }

    void SetupPage(GachaMenuMenuGroup group, DetailModelBase detail)
    {
        var texts = detail.PickUpListModel.SelectPickUpDetail?.PublicRelationsTextInfo;
        // The lineup's own title comes first, then the menu's title if it has any text, then the
        // name of the gacha.
        titleText.Value = texts is { IsTitleTextValid: true } ? texts.TitleText
            : GachaMenuTexts.Title(group) is { Length: > 0 } title ? title
            : detail.GachaName;
        endAtText.Value = group.HasEndAt ? LocalizationText.Format("period.until", group.EndAt) : LocalizationText.Get("gacha.always");
        // A body text of two lines fills the first two odds lines and gives null to the rest; text
        // beyond the last odds line is dropped. The summary appears only without body text.
        var odds = texts is { IsBodyTextValid: true } ? texts.BodyText.Split('\n') : [];
        summaryText.SetOrHide(odds is [] ? GachaMenuTexts.Summary(group) : null);
        foreach (var (index, line) in oddsLines.Index())
            line.Setup(odds.ElementAtOrDefault(index));
        asideText.SetOrHide(GachaMenuTexts.Aside(group));
        asideIcon.SetActive(asideText.Node.ActiveSelf);
    }

    void OpenPickupSelect()
    {
        if (selectDetailModel?.PickUpListModel is { SelectPickUpDetail: { } selected } pickups)
            pickupSelect.Setup(selectMenuGroup!, pickups.PickUpDetails, selected);
    }

    void OnPickupSelect(int lineupGroupId)
    {
        if (selectDetailModel is not { } detail)
            return;
        // Choosing the lineup already in use only closes the chooser, without a request or an
        // animation.
        if (lineupGroupId == detail.LineupGroupId)
            TownBroker.Current.Publish(new ClosePickupSelectMessage(lineupGroupId));
        else if (detail is RankupGachaDetailModel)
            RequestChangeRankupGachaLineup(detail, lineupGroupId);
        else
        {
            detail.PickUpListModel.ChangeDefaultPickupByLineupGroupId(lineupGroupId);
            ShowNewPickup(detailModels, detail);
        }
    }

    void RequestChangeRankupGachaLineup(DetailModelBase detail, int lineupGroupId) => this.Send(
        new GachaRankupGachaChangeLineupGroupRequest { menu_item_id = detail.MenuItemId, to_lineup_group_id = lineupGroupId },
        response =>
        {
            DetailModelBase[] details = [.. response.gacha_list.Select(record => new RankupGachaDetailModel(record))];
            GachaCache.CacheDetailModels(Properties.MenuId, details);
            // The answer holds new models, so the first of them takes over; with an empty list the
            // old detail stays selected.
            ShowNewPickup(details, details.FirstOrDefault(detail));
        },
        OnErrorResponse);

    void ShowNewPickup(DetailModelBase[] details, DetailModelBase selected)
    {
        // The choice is saved so that SelectSavedLineup can find it when the details are fetched
        // again.
        ComponentLocator.Get<GachaSaveManager>().SaveLineup(Properties.MenuId, selected);
        ShowDetails(details, selected);
        TownBroker.Current.Publish(new ClosePickupSelectMessage(selected.LineupGroupId));
    }
}
