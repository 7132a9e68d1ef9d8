/*
 * Listens on Broker.Default from OnCreated on and turns what it hears into requests, deck rebuilds
 * and further messages. A rank-up, or a VIP level-up that changes the deck bonus, is stored in a
 * field and starts a chain through UpdateUnitMessage: the unit list, then the assignments if a
 * rank-up is stored, then the decks if either field is set, and last UpdatedUnitMessage. Each step
 * runs in the callback of the one before it, so the stored messages must outlive the earlier
 * steps. Changes to equipment, avatars and opened units skip the requests and work on the decks at
 * hand.
 */
namespace Pellox.Town;

/// <summary>Keeps units and decks in step with what happens to the player while the Town is open.</summary>
public sealed class TownDirector : Component
{
    PlayerRankUpMessage? playerRankUpMessage;
    PlayerVipLevelUpMessage? playerVipLevelUpMessage;

    /// <summary>The broker of the Town's screens. Widgets that also live elsewhere ask <see cref="TownBroker"/> for it.</summary>
    public Broker Broker => TownBroker.Current;

    static DeckEntity? Decks => EntityRepository.Get<DeckEntity>();

    public void OpenSpecialCommercialTransaction(bool isFrontTopCanvas, bool isHideWalletBar) =>
        OpenNotice("SpecialCommercialTransactions.txt", "SpecialCommercialTransaction-Title", isFrontTopCanvas, isHideWalletBar);

    public void OpenActOnSettlement(bool isFrontTopCanvas) => OpenNotice("ActOnSettlement.txt", "ActOnSettlement-Title", isFrontTopCanvas);

    public void OpenRightNotice() => OpenNotice("RightNotice.txt", "RightNoticeDialog-Title", isFrontTopCanvas: false);

    protected override void OnCreated()
    {
        On<ISoundMessage>(OnSound);
        On<PlayerRankUpMessage>(OnRankUp);
        On<UpdateUnitMessage>(RequestUnitList);
        On<PlayerVipLevelUpMessage>(OnVipLevelUp);
        On<UnitAvatarUpgradedMessage>(_ => RebuildDecks());
        On<UnitOpenedMessage>(_ => RebuildDecks());
        On<IAddPlayerEquipmentMessage>(_ => RefreshEquipment());
        On<IUpdatePlayerEquipmentMessage>(OnEquipmentUpdated);
        On<IRemovePlayerEquipmentMultipleMessage>(_ => RefreshEquipment());
        // Unlike the other equipment messages, this one brings the decks up to date without
        // announcing the units.
        On<UpdateLockEquipmentMessage>(_ => Decks?.UpdateEquipments());
        // An error or the day's change may have paused the polls on the way here.
        Broker.Default.Publish(new ToggleRegularlyApiRequest(IsPause: false));
        On<IUpdatePlayerConsumableItemMessage>(_ => Broker.Default.Publish(new UpdateIsInventoryBadge()));
        // This hears the message that AnnounceUnits publishes, so missions are checked after local
        // rebuilds as well as after responses.
        On<UpdatedUnitMessage>(_ => StartRoutine(NotifyMissionsNextFrame()));
    }

    void On<T>(Action<T> handler) => Broker.Default.Subscribe(handler).AddTo(this);

    void OpenNotice(string file, string titleKey, bool isFrontTopCanvas, bool isHideWalletBar = false) =>
        TermsUtility.RequestText(this, file, text =>
            TermsUtility.PushTermsDialog(titleKey, TermsUtility.InPlayersLanguage(text), isFrontTopCanvas, isHideWalletBar));

    static void OnSound(ISoundMessage message)
    {
        if (message is StopBgmMessage)
            ComponentLocator.Get<BgmSwitcher>().SetupBgm(BgmSwitcher.DefaultViewName);
    }

    void OnRankUp(PlayerRankUpMessage message)
    {
        // Stored before the publish, because RequestAssignments reads the field once the unit list
        // has come. A second rank-up replaces the first.
        playerRankUpMessage = message;
        Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
    }

    void OnVipLevelUp(PlayerVipLevelUpMessage message)
    {
        // Only a change in the total bonus counts: with totals of, say, 5 before and 5 after,
        // nothing is requested, while 5 and 6 go on to fetch the decks.
        const VipBonusType DeckCount = VipBonusType.max_deck_number;
        if (DeckCount.TotalBonusValue(message.BeforeVipLevel) == DeckCount.TotalBonusValue(message.AfterVipLevel))
            return;
        playerVipLevelUpMessage = message;
        Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
    }

    static void OnEquipmentUpdated(IUpdatePlayerEquipmentMessage message)
    {
        if (message.UpdatedPlayerEquipmentId != EquipmentConstants.EmptyEquipmentPlayerId)
            RefreshEquipment();
    }

    static void RebuildDecks()
    {
        Decks?.NotifyUpdate();
        AnnounceUnits(isAfterResponse: false);
    }

    static void RefreshEquipment()
    {
        Decks?.UpdateEquipments();
        AnnounceUnits(isAfterResponse: false);
    }

    void RequestUnitList(UpdateUnitMessage message) =>
        this.Send(new UnitListRequest(), _ => RequestAssignments(), isBlockTap: message.IsBlockTap);

    void RequestAssignments()
    {
        if (playerRankUpMessage is not { } rankUp || EntityRepository.Get<DeckAssignmentEntity>() is not { } assignments)
        {
            RequestDecks();
            return;
        }
        assignments.RequestApi(rankUp.BeforeRank, rankUp.AfterRank, () =>
        {
            // Has to run before the field is cleared: RequestDecks fetches the list only while one
            // of the two messages is stored, and would otherwise just announce the units.
            RequestDecks();
            // A further rank-up that came meanwhile is still to be fetched.
            if (ReferenceEquals(playerRankUpMessage, rankUp))
                playerRankUpMessage = null;
        });
    }

    void RequestDecks()
    {
        if (playerRankUpMessage is null && playerVipLevelUpMessage is null)
        {
            AnnounceUnits(isAfterResponse: true);
            return;
        }
        // Cleared when the request starts, not when it ends, so a level-up heard while it runs is
        // kept for the next pass. The rank-up is cleared in RequestAssignments instead.
        playerVipLevelUpMessage = null;
        Decks?.RequestDeckList(() => AnnounceUnits(isAfterResponse: true));
    }

    static void AnnounceUnits(bool isAfterResponse) => Broker.Default.Publish(new UpdatedUnitMessage(isAfterResponse));

    // By then everybody who listens for the units has caught up.
    static IEnumerator NotifyMissionsNextFrame()
    {
        yield return null;
        EntityRepository.Get<PlayerInstantMissionEntity>()?.NotifyAchievedMission();
    }
}
