/*
 * The public methods, Notice aside, name a view and hand it to the private Push; Open sends no
 * bag, the others one filled with sample values. Push is the gate: without a ProduceEntity it
 * shows a toast and opens nothing. Notice runs its dialog as a routine and does not pass that
 * gate.
 */
using Korvane.Common;
using Korvane.Common.Equipment;
using Korvane.Common.Item;
using Korvane.Common.Shop;
using Korvane.Town.Live.Pvp;
using Pellox.Utility.Notice;
using BankDialogType = Korvane.Common.CommonAddCountUsingBankDialogLayer.DialogType;

namespace Pellox.Development;

/// <summary>Opens the sheets that all features share, with bags as those features fill them. Purchases here are real.</summary>
public sealed class GallerySheets : Component
{
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Also serves the skip dialog, whose add button opens the item count sheet through the same
    /// check as a direct press.
    /// </summary>
    public void Open(string viewName) => Push(viewName, null);

    public void Short() => Push(Shortage.ViewName, new CommonShortageDialogProperties { ItemType = ItemType.hime, ShortageCount = 660 });

    /// <summary>
    /// The bag is made anew at each call, so the end lies 90 minutes after the press. The centre
    /// button shows a toast and does nothing more.
    /// </summary>
    public void Pay() => Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
    {
        ConfirmMessage = LocalizationText.Get("designs.refresh.question"),
        Quantity = 50,
        EndAt = ServerDateTime.Now.AddMinutes(90),
        CenterButtonLocalization = "Notes",
        CenterButtonAction = () => this.ShowLocalizedToast("devsheets.notes"),
    });

    public void Points() => Push(
        "CommonUsagePointConfirm",
        new UsagePointConfirmProperties { HimeUsageCount = 1200, HimeUsagePoint = 120, OshiUsageCount = 60, OshiUsagePoint = 30 });

    public void Buy(BankDialogType type) =>
        Push(CommonAddCountUsingBankDialogLayer.ViewName, new CommonAddCountUsingBankDialogProperties { DialogType = type });

    public void Skip() => Push("CommonBattleSkipDialog", new CommonBattleSkipDialogProperties
    {
        TitleText = LocalizationText.Get("skip.title"),
        ConfirmCommentLocalization = "devsheets.skip.question",
        CommentLocalization = "devsheets.skip.note",
        LimitSkipCount = 10,
        ClickedAddCount = () => Open("CommonAddCountUsingItemDialog"),
    });

    public void Item(int id) =>
        Push("CommonItemDialog", new CommonItemDialogProperties { ItemType = ItemType.consumable_item, ItemId = id });

    public void Parts() => Push(
        "CommonItemDialog",
        new CommonItemDialogProperties { ItemType = ItemType.equipment_fragment, ItemId = Tables.EquipmentFragment[1].Id });

    /// <summary>
    /// RequestAction calls done at once, so the dialog hears that its request has finished although
    /// none was sent.
    /// </summary>
    public void Polish() => Push(
        "CommonDialogMultiStrenghen",
        new CommonDialogMultiStrengthenProperties { ExecutableCount = 3, Cost = new(13, 3, 16_400), RequestAction = done => done() });

    public void Amount(int id) => Push("CommonItemDialogSlider", new CommonItemDialogSliderProperties { ItemId = id });

    public void Inside(int id) => Push("CommonPackItemDetailDialog", new CommonPackItemDetailDialogProperties { ItemId = id });

    public void Pack(bool isPass)
    {
        // The dialog takes its form from these flags and its contents from GalleryPack, so both
        // have to get the same isPass. The slider is for bags alone.
        var bag = new ConfirmProperties { ViewName = DevGalleryLayer.ViewName, IsSlider = !isPass, IsStageUpPass = isPass };
        bag.SetItemPackInfo(new GalleryPack(isPass));
        Push(CommonShopConfirmPackDialogLayer.ViewName, bag);
    }

    /// <summary>
    /// Shows the outcome without buying: the dialog is handed a ready list with one item of the
    /// given id and three of vip_point.
    /// </summary>
    public void Bought(int id) => Push(CommonPurchasedDialogLayer.ViewName, new CommonPurchasedDialogProperties
    {
        Title = LocalizationText.Get("dialog_button_purchased"),
        Message = LocalizationText.Format("PurchasedDialog-Message-Shop", ItemType.consumable_item.ToName(id), 1),
        PurchasedItems = [new(ItemType.consumable_item, id, 1), new(ItemType.vip_point, 0, 3)],
        WalletItems = [new(ItemType.hime)],
    });

    public void Soon() => Push("CommonComingSoonDialog", new CommonComingSoonDialogProperties
    {
        TitleTextLocalizationKey = "CommonComingSoonDialogLayer-Title-Sorvine",
        LabelTextLocalizationKey = "CommonComingSoonDialogLayer-Label-Sorvine",
        OfficialSiteUrl = "https://korvane.example/",
    });

    public void Help(HelpFocusType focus) =>
        Push("CommonHelpDialog", new CommonHelpDialogProperties { TopViewName = "TownMember", FocusType = focus });

    /// <summary>
    /// Takes the first avatar of each sub-unit, keeps those of the rarity and stops at two. The
    /// limit comes after the filter, so it counts matches; with fewer of them the list is shorter,
    /// or empty.
    /// </summary>
    public void Enter(AvatarRarity rarity) => Push(OpenUnitAvatar.ViewName, new OpenUnitAvatarProperties
    {
        SubUnitAvatars = [.. Tables.SubUnit.Select(unit => unit.FirstAvatar!).Where(avatar => avatar.Rarity == rarity).Take(2)],
        IsUnitOnly = true,
        IsRequestUnitOpen = false,
    });

    /// <summary>
    /// The response is made by FakePvpBattleResult, so the win or the loss can be seen without a
    /// fight, against an opponent whose ranking entry is left blank.
    /// </summary>
    public void Duel(bool isWin)
    {
        var response = isWin ? FakePvpBattleResult.CreateBattleResultSuccess() : FakePvpBattleResult.CreateBattleResultFailed();
        Push("TownPvpTop", new PvpTopProperties { Fight = new(response, new PvpRankingPlayer(), IsAttack: true) });
    }

    /// <summary>
    /// The routine runs with this component as its owner. The callback shows the link it gets as a
    /// toast, and an empty one brings no toast.
    /// </summary>
    public void Notice() => RoutineRunner.Run(NoticeDialog.Execute(LocalizationText.Get("devsheets.notice.text"), link =>
    {
        if (link is not "")
            this.ShowToast(link);
    }), this);

    /// <summary>
    /// A ProduceEntity in the repository is the sign that the player's data is there. The check
    /// sits here, so a new sheet gets it by going through Push and would lack it by calling
    /// ViewDirector itself.
    /// </summary>
    void Push(string viewName, Properties? bag)
    {
        if (EntityRepository.GetOrNull<ProduceEntity>() is null)
            this.ShowLocalizedToast("devsheets.town");
        else
            ViewDirector.Current.Push(viewName, bag);
    }
}
