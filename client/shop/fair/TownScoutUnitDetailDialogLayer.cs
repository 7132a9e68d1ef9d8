/*
 * Shows one offer in full and leads on to the library, the trade history, the skills and the
 * purchase. Both properties must be set: the detail that the fair has just fetched, and the
 * board's model of the same product. Pictures, names and the token id come from the model, and the
 * figures from the detail. When the offer is bought or found sold, this layer closes too and hands
 * the answer down to the board.
 */
using Korvane.Common.Shop;
using Korvane.Town.Member;
using Korvane.Town.ProduceEarn;

namespace Korvane.Town.Scout;

/// <summary>All that the server tells of a performer on offer.</summary>
public sealed class TownScoutUnitDetailDialogLayer : ViewLayer<TownScoutUnitDetailDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public AvatarLargeMask avatarLarge = null!;
    public UITextureLoader avatarNameImage = null!;
    public Text avatarTitleName = null!;
    public Text nftIdText = null!;
    public Text earnLvValueText = null!;
    public TokenEnergy tokenEnergy = null!;
    public CommonGenesisIconLabel genesisIconLabel = null!;
    public ScoutUnitDetailStatusInformation statusInformation = null!;
    public CommonPushButton libraryButton = null!;
    public CommonPushButton historyButton = null!;

    MarketplaceProductDetail Detail => Properties.ProductDetail!;
    ScoutListModel Offer => Properties.ScoutListModel!;

    protected override void InitializeOnce()
    {
        var avatar = Offer.Avatar;
        avatarLarge.Setup(avatar.WearableSubUnitId, isResumeReload: false);
        avatarNameImage.Show(PathType.CharacterName, avatar.WearableSubUnit!.CharacterId, isResumeReload: false);
        avatarTitleName.Set(avatar.Title);
        genesisIconLabel.Node.SetActive(avatar.HasEarnBonus);
        // Setup is skipped for an avatar without the bonus, whose label is hidden.
        if (avatar.HasEarnBonus)
            genesisIconLabel.Setup(avatar.Id);
        nftIdText.Set(Offer.NftId);
        tokenEnergy.Setup(Detail.token_energy);
        // A level without a row in the game data is shown as its bare number, so 7 becomes "7".
        earnLvValueText.Set(
            MasterDataManager.Current.EarnLevel.FirstWith(row => row.Level, Detail.earn_level)?.LevelToString ?? $"{Detail.earn_level}");
        statusInformation.Setup(Detail, avatar);

        libraryButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.Id }));
        // The history is fetched at each click, and its dialog opens only once the reply is there.
        historyButton.OnClickUp.AddListener(() => this.Send(new MarketplaceTradeHistoryRequest { token_id = Offer.NftId }, answer =>
            ViewDirector.Push(
                "TownScoutContractHistoryDialog", new TownScoutContractHistoryDialogProperties { TradeHistories = answer.histories })));
        dialog.OnAnswer(ButtonType.Normal1, () =>
            ViewDirector.Push("TownScoutContractConfirmDialog", new TownScoutContractConfirmDialogProperties { ScoutListModel = Offer }));
        // OpenSkills passes on the Unit that statusInformation.Setup has built above, so that call
        // has to come first.
        this.WhileOnTop<ClickSkillIconMessage>(TownBroker.Current, OpenSkills);
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear() => ShopNotices.ShowWalletBar([new(Detail.SellPriceItemType)]);

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Any other answer, null included, leaves this dialog open, so a cancelled purchase or a
        // closed history returns the player here.
        if (properties is TownScoutContractFinishCloseProperties)
            CloseView(properties);
    }

    /// <summary>
    /// Every icon type other than Battle opens the passive tab.
    /// </summary>
    void OpenSkills(ClickSkillIconMessage clicked) => ViewDirector.Push("TownMemberSkillDialog", new MemberSkillProperties
    {
        Unit = statusInformation.Unit,
        TabType = clicked.Type == SkillIcon.Type.Battle ? SkillTabType.ActiveSkill : SkillTabType.PassiveSkill,
    });
}
