/*
 * Shows one costume step per rarity tab and returns the player's decision, with the items to
 * spend, through the answer given on closing. OnLayerAppearOnce finds the unit and its next
 * avatar, prepares the tabs and opens the dialog. ShowStep then keeps the step in view, and
 * RefreshFragmentPossession redraws what depends on it or on the item toggle. Only the very next
 * step can be confirmed; other tabs are for looking.
 */
namespace Korvane.Town.Member;

/// <summary>Shows every step of a performer's costumes, and lets the player decide on the next. The hub sends it.</summary>
public sealed class TownMemberUpgradeDialogLayer : ViewLayer<TownMemberUpgradeDialogProperties>
{
    /// <summary>One for each tab.</summary>
    static readonly AvatarRarity[] Rarities = [AvatarRarity.r, AvatarRarity.sr, AvatarRarity.ssr, AvatarRarity.ur];

    public CommonUniqueDialog dialog = null!;
    public List<Node> upgradeMarks = [];
    public UpgradePreview preview = null!;
    public CommonItemTypeThumbnail fragmentThumbnail = null!;
    public Text requiredFragmentText = null!;
    public Text possessionText = null!;
    public Node itemBlock = null!;
    public CommonPushButton useItemToggle = null!;
    public CommonItemIcon itemIcon = null!;
    public Text itemCountText = null!;

    /// <summary>From this moment on vouchers may stand in for stubs; never, if it is no date.</summary>
    public string avatarUpgradeItemStartAt = "";

    readonly PopTownMemberUpgradeDialogProperties answer = new();
    UnitPlayerSubUnit unit = null!;
    SubUnitAvatarData upgradeSubUnitAvatar = null!;
    SubUnitAvatarData? afterSubUnitAvatar;
    ConsumableItemData? avatarUpgradeItem;

    bool IsSelectUpgradeTab => afterSubUnitAvatar == upgradeSubUnitAvatar;

    /// <summary>
    /// Built afresh at each read, so it follows the tab and the toggle. It needs a step in view,
    /// and passes no item while the toggle is off.
    /// </summary>
    AvatarUpgradeConsumeItemModel Consumption =>
        new(unit.character.unit_id, afterSubUnitAvatar!.RequiredFragment, useItemToggle.IsOn ? avatarUpgradeItem : null);

    protected override void OnLayerAppearOnce()
    {
        var units = EntityRepository.Get<PlayerUnitEntity>();
        // Leaves at once if the unit is not found, has no avatar or has no next one, so the fields
        // set below can be relied on afterwards.
        if (units.GetSubUnit(Properties.PlayerSubUnitId) is not { } owned || owned.SubUnitAvatar?.GetNextSubUnitAvatar() is not { } next)
        {
            CloseViewWhenOnTop();
            return;
        }
        (unit, upgradeSubUnitAvatar) = (owned, next);
        if (units.IsUpgradableSubUnit(unit.id))
            units.AddViewedUpgradableSubUnitId(unit.id);
        foreach (var (index, tab) in dialog.tabGroup!.Buttons.Index())
        {
            // A tab opens only for a step with one before it, as there is otherwise nothing to
            // compare. The mark goes to the next step alone.
            tab.IsInteractable = StepOf(index)?.GetPreviousSubUnitAvatar() is not null;
            upgradeMarks[index].SetActive(StepOf(index) == next);
        }
        fragmentThumbnail.Setup(ItemType.sub_unit_fragment, unit.character.unit_id, quantity: 0);
        // Settles avatarUpgradeItem before a step can be shown, since Consumption reads it.
        OfferItem();

        dialog.OnTabChanged.AddListener((index, isOpen) => ShowStep(isOpen ? StepOf(index) : null));
        dialog.OnAnswer(ButtonType.Normal1, OnClickUpgrade);
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        // IndexOf gives -1 for a rarity without a tab, which Max turns into the first; sr opens
        // tab 1.
        dialog.Open(new Parameters { StartTabIndex = Math.Max(0, Array.IndexOf(Rarities, next.Rarity)) });
    }

    // The stubs' tooltip leads to places where they can be spent.
    protected override void OnLayerAppear()
    {
        // Without a step in view Consumption cannot be built, so the first refresh is left to
        // ShowStep.
        if (afterSubUnitAvatar is not null)
            RefreshFragmentPossession();
        if (avatarUpgradeItem is not null)
            Broker.Default.Publish(
                new ActiveWalletBar(true, [new(ItemType.consumable_item, avatarUpgradeItem.Id)], IsSpecialCommercialCode: true));
    }

    SubUnitAvatarData? StepOf(int tabIndex) => unit.Unit!.Avatars.FirstWith(avatar => avatar.Rarity, Rarities[tabIndex]);

    void OfferItem()
    {
        var item = MasterDataManager.Current.ConsumableItem.FirstWith(row => row.EffectType, ConsumableItemEffectType.avatar_upgrade_item);
        // Stays null until the start has passed, or if the row is missing or not valid; later code
        // takes null as no offer.
        avatarUpgradeItem = UnitUtility.HasBegun(avatarUpgradeItemStartAt) && item is { IsValid: true } ? item : null;
        itemBlock.SetActive(avatarUpgradeItem is not null);
        if (avatarUpgradeItem is null)
            return;
        itemIcon.Setup(ItemType.consumable_item, avatarUpgradeItem.Id);
        useItemToggle.label!.Set(avatarUpgradeItem.Name);
        useItemToggle.OnClickUp.AddListener(RefreshFragmentPossession);
    }

    void ShowStep(SubUnitAvatarData? after)
    {
        // Null comes from a tab that closes or has no avatar of its rarity; the earlier step is
        // then kept.
        if (after?.GetPreviousSubUnitAvatar() is not { } before)
            return;
        afterSubUnitAvatar = after;
        preview.Setup(unit, before, after);
        requiredFragmentText.Set(after.RequiredFragment);
        RefreshFragmentPossession();
    }

    void RefreshFragmentPossession()
    {
        var consumption = Consumption;
        possessionText.Set(consumption.FragmentPossession);
        Node.SetState("short", !consumption.IsFragmentSufficient);
        fragmentThumbnail.Node.SetState(States.Grey, !consumption.IsFragmentSufficient || !IsSelectUpgradeTab);
        itemCountText.SetOrHide(useItemToggle.IsOn ? consumption.UseAvatarUpgradeItemCount : null);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, consumption.CanUpgrade && IsSelectUpgradeTab);
    }

    void OnClickUpgrade()
    {
        // The order picks the message: a wrong tab is reported before a shortage. The question
        // comes up only if items would really be used, so a count of 0 goes straight on.
        if (!IsSelectUpgradeTab)
            this.ShowLocalizedToast("TownMemberUpgradeDialogLayer-01");
        else if (!Consumption.CanUpgrade)
            this.ShowLocalizedToast("insufficient_amount_of_materials");
        else if (Consumption.UseAvatarUpgradeItemCount == 0)
            ToUpgrade();
        else
        {
            const string messageKey = "TownMemberUpgradeDialogLayer-UseItemConfirmMessage";
            var question = UnitUtility.Question("UpgradeUseItemConfirmView", "dialog_title_confirm", messageKey, avatarUpgradeItem!.Name);
            this.Ask(question, ToUpgrade);
        }
    }

    /// <summary>
    /// Fills in the answer before closing, because closing hands it over.
    /// </summary>
    void ToUpgrade()
    {
        (answer.IsUpgrade, answer.ConsumeItemEntities) = (true, [.. Consumption.ToConsumeItemEntities()]);
        dialog.Close();
    }
}
