namespace Pellox.Common.Messages;

public interface IUpdateArchiveMessage;

/// <summary>
/// The stage-loop entity was updated; the flags tell the resume-result overlay whether a batch battle and a bulk run are involved.
/// </summary>
public readonly record struct UpdateProduceEntityMessage(bool HasBatchBattle, bool IsBulk);

/// <summary>Ask the Town director to request the unit list again (IsBlockTap: block touches while it runs).</summary>
public readonly record struct UpdateUnitMessage(bool IsBlockTap);

/// <summary>The units were updated; IsAfterResponseUnitList: sent after a unit-list response.</summary>
public readonly record struct UpdatedUnitMessage(bool IsAfterResponseUnitList);

/// <summary>The deck with this number was updated.</summary>
public readonly record struct UpdatedDeckMessage(int DeckNumber);

/// <summary>These player units were removed.</summary>
public readonly record struct RemoveUnitsMessage(int[] RemovePlayerSubUnitIds);

/// <summary>The player rank rose from BeforeRank to AfterRank.</summary>
public sealed record PlayerRankUpMessage(int BeforeRank, int AfterRank);

/// <summary>The VIP level rose from BeforeVipLevel to AfterVipLevel.</summary>
public sealed record PlayerVipLevelUpMessage(int BeforeVipLevel, int AfterVipLevel);

/// <summary>These stills were obtained; the still notice shows them.</summary>
public readonly record struct GetStillMessage(int[] StillIds);

public readonly record struct UpdatePlayerEntityMessage;
public readonly record struct UpdateProduceBulkBattlePlayerStatusMessage;
public readonly record struct UpdateProduceStageMessage;
public readonly record struct UpdateLockEquipmentMessage;
public readonly record struct UpdatePvpDeckMessage;
public readonly record struct UpdateGuildRaidEntity;
public readonly record struct UpdateGameEventListEntity;
public readonly record struct UpdateGameEventEntity;
public readonly record struct UpdatePlayerEquipmentMaxCount;
public readonly record struct UpdateHomeEntity;
public readonly record struct UpdateGuildEntityMessage;
public readonly record struct UpdateActiveStageUpPassMessage;
public readonly record struct UpdateFlowerStandEntityMessage;
public readonly record struct UpdateBackstageEntityMessage;
public readonly record struct UpdateArchiveContentMessage : IUpdateArchiveMessage;
public readonly record struct UpdateArchiveCharacterRankMessage : IUpdateArchiveMessage;
public readonly record struct UpdateArchiveCharacterConditionStatusMessage : IUpdateArchiveMessage;
public readonly record struct UpdateArchiveCharacterGalleryMessage;
public readonly record struct UpdateOpenedCampaignMissionMessage;
public readonly record struct UpdateOpenedUnitCampaignMissionMessage;
public readonly record struct UpdateGlobalMenuStageUpPassMessage;
public readonly record struct UpdateOpenedPickupMissionMessage;
public readonly record struct UpdateChatStampEntity;
public readonly record struct UpdateGvgParticipant;
public readonly record struct UpdatePlayerProfileFrameMessage;
public readonly record struct UpdateMaxUnitInventoryMessage;
public readonly record struct UpdatePlayerEarnUnitMessage;
public readonly record struct UpdatePlayerEarnDeckMessage;
public readonly record struct UpdatePlayerEarnTokenPowerMessage;
public readonly record struct UpdatePlayerEarnReceiveLimitMessage;
public readonly record struct UpdateMultiPvpMapInformationMessage;
public readonly record struct UpdateMultiPvpLogMessage;
public readonly record struct UpdateMultiPvpMapNextRequestAtMessage;
public readonly record struct UpdatePvpExDeckMessage;
public readonly record struct UpdatePvpExEntity;
public readonly record struct UpdateBlockPlayers;
public readonly record struct RemoveEquipmentsFromUnit;
public readonly record struct UpdateItemEntityMessage;
public readonly record struct UnitAvatarUpgradedMessage;
public readonly record struct UnitOpenedMessage;
public readonly record struct MarketplaceCanceledMessage;
public readonly record struct OpenedMainUnitAvatarMessage;
public readonly record struct EarnEnergyFullMessage;
public readonly record struct UpdateProduceBossMessage(Boss Boss);
public readonly record struct UpdatePresentPartyMemberPointMessage(PresentPartyMember Member);
public readonly record struct UpdateGameEventPresentChanceMessage(GameEventRaidInfo GameEvent);
public readonly record struct UpdateAllUnitDeckMessage(AllUnitDeckType DeckType);
