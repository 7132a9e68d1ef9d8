/*
 * Holds the game data in memory, one property per table. Creating a manager runs the initializers
 * from the top down, and each hands the same ColumnReader a function that turns one row into an
 * object. Most tables become arrays, which callers search with the lookups of
 * MasterDataExtensions, while four become dictionaries that are asked by key. No property has a
 * setter, so the tables are filled during construction and a later pack needs another manager.
 */
namespace MasterData;

// The order of these properties is the order of the tables in the pack.
public sealed partial class MasterDataManager(ColumnReader pack)
{
    /// <summary>
    /// The call names no table, so the place in the list is what ties a property to its data. This
    /// one stands first: a property put above it would take over its table and push every later one
    /// along by one, and the compiler would have nothing to object to.
    /// </summary>
    public AdditionalSkillData[] AdditionalSkill { get; } = pack.Table(row => new AdditionalSkillData(row));
    /// <summary>
    /// An instance initializer may not use this, so a row cannot be handed a table that was loaded
    /// further up. Whatever compares or joins two tables has to wait until the construction is
    /// over. The lambda uses only row and captures nothing, neither pack nor the manager.
    /// </summary>
    public AdvertisementRewardData[] AdvertisementReward { get; } = pack.Table(row => new AdvertisementRewardData(row));
    /// <summary>
    /// Third in the list, and so the third table. Were it taken out because nobody reads it,
    /// AreaEventAdv would become third and be built from the rows of this table, and the shift
    /// would go on to the last property. A table stays listed for as long as the pack contains it.
    /// </summary>
    public AreaEventData[] AreaEvent { get; } = pack.Table(row => new AreaEventData(row));
    /// <summary>
    /// The names run in alphabetical order without regard to case, and a name that begins with
    /// another whole name follows it: AreaEvent, AreaEventAdv, AreaEventArea. Use that to find a
    /// table; where a new one must stand is decided by the pack and not by the alphabet.
    /// </summary>
    public AreaEventAdvData[] AreaEventAdv { get; } = pack.Table(row => new AreaEventAdvData(row));
    public AreaEventAreaData[] AreaEventArea { get; } = pack.Table(row => new AreaEventAreaData(row));
    /// <summary>
    /// Five tables end in ChallengeCountBuySetting: this one and those of RaidBoss, RaidEvent,
    /// RaidRankingEvent and Tower. Each is read by itself into its own row type, so a change to the
    /// way one is read leaves the other four as they are and has to be repeated where it is wanted
    /// there too.
    /// </summary>
    public AreaEventChallengeCountBuySettingData[] AreaEventChallengeCountBuySetting { get; } =
        pack.Table(row => new AreaEventChallengeCountBuySettingData(row));
    /// <summary>
    /// To collect several rows that share a value, callers use AllWith. It walks the whole table
    /// and copies the matches into a new array on every call, so a caller that needs the same rows
    /// in each frame should keep the result.
    /// </summary>
    public AreaEventClearRewardData[] AreaEventClearReward { get; } = pack.Table(row => new AreaEventClearRewardData(row));
    /// <summary>
    /// This table has no group table beside it, and neither has ElementalEventLevelCorrection. The
    /// level corrections of MultiPvpNpc, RaidNpc, RaidQuest and Tower do have one. Code for one
    /// family therefore cannot be carried over to another without checking which tables exist.
    /// </summary>
    public AreaEventLevelCorrectionData[] AreaEventLevelCorrection { get; } = pack.Table(row => new AreaEventLevelCorrectionData(row));
    public AreaEventPickupItemData[] AreaEventPickupItem { get; } = pack.Table(row => new AreaEventPickupItemData(row));
    public AreaEventPointRewardData[] AreaEventPointReward { get; } = pack.Table(row => new AreaEventPointRewardData(row));
    /// <summary>
    /// This and AreaEventPointReward are two flat arrays, and nothing in this class joins them. The
    /// group comes second only because its name is longer, so do not read parent and child from the
    /// order of two neighbours.
    /// </summary>
    public AreaEventPointRewardGroupData[] AreaEventPointRewardGroup { get; } = pack.Table(row => new AreaEventPointRewardGroupData(row));
    public AreaEventQuestData[] AreaEventQuest { get; } = pack.Table(row => new AreaEventQuestData(row));
    /// <summary>
    /// Conditions are loaded like other data and are not evaluated in this class. That a row is
    /// present says nothing about whether the player meets it; the code that reads the table has to
    /// decide that.
    /// </summary>
    public AreaEventReleaseConditionData[] AreaEventReleaseCondition { get; } = pack.Table(row => new AreaEventReleaseConditionData(row));
    public AvatarBonusData[] AvatarBonus { get; } = pack.Table(row => new AvatarBonusData(row));
    /// <summary>
    /// Loading looks at no clock. Whatever rows the pack has for a schedule are in the array,
    /// whether their time is past, present or still to come, so a reader must choose by time itself
    /// and must not take the first row for the current one.
    /// </summary>
    public AvatarBonusScheduleData[] AvatarBonusSchedule { get; } = pack.Table(row => new AvatarBonusScheduleData(row));
    public AvatarGroupMemberData[] AvatarGroupMember { get; } = pack.Table(row => new AvatarGroupMemberData(row));
    public AvatarRaritySettingData[] AvatarRaritySetting { get; } = pack.Table(row => new AvatarRaritySettingData(row));
    public BackstageBoxLunchData[] BackstageBoxLunch { get; } = pack.Table(row => new BackstageBoxLunchData(row));
    public BackstageExtendGaugeData[] BackstageExtendGauge { get; } = pack.Table(row => new BackstageExtendGaugeData(row));
    /// <summary>
    /// Nothing is loaded on demand. Each property is an array that is already built when the
    /// constructor returns, so the whole cost falls on loading, and reading a property later is no
    /// more than reading a field.
    /// </summary>
    public BattleFailedTipsData[] BattleFailedTips { get; } = pack.Table(row => new BattleFailedTipsData(row));
    /// <summary>
    /// An array has no index by id, so a lookup walks it from row 0 until a row matches. Looking up
    /// one row among 300 for each of 200 others can take 200 * 300 = 60,000 comparisons. A caller
    /// that does so often is better off building a dictionary once.
    /// </summary>
    public BattleSkillData[] BattleSkill { get; } = pack.Table(row => new BattleSkillData(row));
    public BattleSkillEffectData[] BattleSkillEffect { get; } = pack.Table(row => new BattleSkillEffectData(row));
    public BattleSkillLearningDetailData[] BattleSkillLearningDetail { get; } = pack.Table(row => new BattleSkillLearningDetailData(row));
    /// <summary>
    /// If one column is not enough to single out a row, FirstWith also takes a tuple. A column
    /// function that returns two values, compared with (12, 3), stops at the first row where both
    /// are equal. Two lookups in a row could not do this, because the first already narrows the
    /// table to a single row.
    /// </summary>
    public BattleSkillLevelData[] BattleSkillLevel { get; } = pack.Table(row => new BattleSkillLevelData(row));
    public BattleSkillLevelUpProbabilityData[] BattleSkillLevelUpProbability { get; } =
        pack.Table(row => new BattleSkillLevelUpProbabilityData(row));
    public BattleStateFilterSettingData[] BattleStateFilterSetting { get; } = pack.Table(row => new BattleStateFilterSettingData(row));
    public BattleUnitResistanceStateData[] BattleUnitResistanceState { get; } = pack.Table(row => new BattleUnitResistanceStateData(row));
    /// <summary>
    /// Easily confused with BattleUnitStateResistanceParameter a few lines below, where State
    /// stands before Resistance. The row types differ, so taking the wrong property shows up at
    /// compile time once its result is given a type; behind var it shows only when a column is
    /// used.
    /// </summary>
    public BattleUnitResistanceStateGroupData[] BattleUnitResistanceStateGroup { get; } =
        pack.Table(row => new BattleUnitResistanceStateGroupData(row));
    /// <summary>
    /// Lookups differ in what they do when no row matches. FirstWith returns null in silence, while
    /// RequiredWith logs the row type and the value and then returns null as well. Even after
    /// RequiredWith the caller has to be ready for null.
    /// </summary>
    public BattleUnitStateData[] BattleUnitState { get; } = pack.Table(row => new BattleUnitStateData(row));
    public BattleUnitStateEntityData[] BattleUnitStateEntity { get; } = pack.Table(row => new BattleUnitStateEntityData(row));
    public BattleUnitStateResistanceParameterData[] BattleUnitStateResistanceParameter { get; } =
        pack.Table(row => new BattleUnitStateResistanceParameterData(row));
    /// <summary>
    /// Six login bonuses have tables here: Beginner, Campaign, Comeback, Genesis, Monthly and Vip.
    /// They are not built alike. The first three have one reward table each, Genesis adds a table
    /// of details, Monthly splits its rewards in two, and VipLoginBonus has no reward table next to
    /// it.
    /// </summary>
    public BeginnerLoginBonusData[] BeginnerLoginBonus { get; } = pack.Table(row => new BeginnerLoginBonusData(row));
    public BeginnerLoginBonusRewardData[] BeginnerLoginBonusReward { get; } = pack.Table(row => new BeginnerLoginBonusRewardData(row));
    /// <summary>
    /// Three tables end in PhysicalReward, and the alphabet scatters them: this one,
    /// LotteryPhysicalReward and OverallRankingPhysicalReward. A change meant for all of them has
    /// to be made in three distant places.
    /// </summary>
    public BestCharacterRankingPhysicalRewardData[] BestCharacterRankingPhysicalReward { get; } =
        pack.Table(row => new BestCharacterRankingPhysicalRewardData(row));
    public BreakthroughResourceData[] BreakthroughResource { get; } = pack.Table(row => new BreakthroughResourceData(row));
    /// <summary>
    /// The name turns the words of FunctionUnlock around, and that is a different table, listed
    /// under F. A search for only one of the two word orders finds only one of them.
    /// </summary>
    public BreakthroughUnlockFunctionSettingData[] BreakthroughUnlockFunctionSetting { get; } =
        pack.Table(row => new BreakthroughUnlockFunctionSettingData(row));
    public BreedAdvertisementFreePlayCountData[] BreedAdvertisementFreePlayCount { get; } =
        pack.Table(row => new BreedAdvertisementFreePlayCountData(row));
    public BreedCoolDownData[] BreedCoolDown { get; } = pack.Table(row => new BreedCoolDownData(row));
    /// <summary>
    /// Nothing in this list turns away two rows with equal values, and the lookups take the first.
    /// With the ids 7, 8, 8, 9, asking for 8 returns the row at index 1; the one at index 2 is
    /// reached only through AllWith or by walking the array. The order of rows therefore matters.
    /// </summary>
    public BreedCostData[] BreedCost { get; } = pack.Table(row => new BreedCostData(row));
    public BreedCostItemSettingData[] BreedCostItemSetting { get; } = pack.Table(row => new BreedCostItemSettingData(row));
    /// <summary>
    /// Table belongs to the name here, as it does in BreedTalentTypeTable. The property is still a
    /// single table read in the usual way, and the row type keeps the word as well:
    /// BreedEquipmentTypeTableData.
    /// </summary>
    public BreedEquipmentTypeTableData[] BreedEquipmentTypeTable { get; } = pack.Table(row => new BreedEquipmentTypeTableData(row));
    public BreedForgettingPassiveSkillData[] BreedForgettingPassiveSkill { get; } =
        pack.Table(row => new BreedForgettingPassiveSkillData(row));
    public BreedIncreasePassiveSkillData[] BreedIncreasePassiveSkill { get; } = pack.Table(row => new BreedIncreasePassiveSkillData(row));
    public BreedRequiredTrainingRateConditionData[] BreedRequiredTrainingRateCondition { get; } =
        pack.Table(row => new BreedRequiredTrainingRateConditionData(row));
    public BreedStatusUpData[] BreedStatusUp { get; } = pack.Table(row => new BreedStatusUpData(row));
    public BreedTalentTypeTableData[] BreedTalentTypeTable { get; } = pack.Table(row => new BreedTalentTypeTableData(row));
    public CampaignLoginBonusData[] CampaignLoginBonus { get; } = pack.Table(row => new CampaignLoginBonusData(row));
    public CampaignLoginBonusRewardData[] CampaignLoginBonusReward { get; } = pack.Table(row => new CampaignLoginBonusRewardData(row));
    /// <summary>
    /// UnitCampaignMission, near the end of the list, has a group and a schedule table just as this
    /// family has. The two sets are read apart from each other, so a lookup in one never looks into
    /// the other, and a mission id means something only together with its table.
    /// </summary>
    public CampaignMissionData[] CampaignMission { get; } = pack.Table(row => new CampaignMissionData(row));
    public CampaignMissionGroupData[] CampaignMissionGroup { get; } = pack.Table(row => new CampaignMissionGroupData(row));
    public CampaignMissionScheduleData[] CampaignMissionSchedule { get; } = pack.Table(row => new CampaignMissionScheduleData(row));
    public CampaignMissionTabData[] CampaignMissionTab { get; } = pack.Table(row => new CampaignMissionTabData(row));
    /// <summary>
    /// Three families of tips have a second table for pages: this one, RaidEncoreEventTips and
    /// TutorialTips. BattleFailedTips, EventTips and PresentPartyTips have none, so a reader made
    /// for paged tips does not fit them.
    /// </summary>
    public CampaignMissionTipsData[] CampaignMissionTips { get; } = pack.Table(row => new CampaignMissionTipsData(row));
    public CampaignMissionTipsPageData[] CampaignMissionTipsPage { get; } = pack.Table(row => new CampaignMissionTipsPageData(row));
    public CenterSelectData[] CenterSelect { get; } = pack.Table(row => new CenterSelectData(row));
    /// <summary>
    /// Which lookup by id fits depends on the row type. FirstOrDefault with an int needs
    /// IMasterData and the one with a long needs ILongMasterData. An int argument widens to long,
    /// so it also works for rows with long ids, but a long argument does not compile for rows with
    /// int ids.
    /// </summary>
    public CharacterData[] Character { get; } = pack.Table(row => new CharacterData(row));
    public CharacterGroupMemberData[] CharacterGroupMember { get; } = pack.Table(row => new CharacterGroupMemberData(row));
    public CharacterRankData[] CharacterRank { get; } = pack.Table(row => new CharacterRankData(row));
    public CharacterRankConditionData[] CharacterRankCondition { get; } = pack.Table(row => new CharacterRankConditionData(row));
    public CharacterRankMessageData[] CharacterRankMessage { get; } = pack.Table(row => new CharacterRankMessageData(row));
    public CharacterRankRewardData[] CharacterRankReward { get; } = pack.Table(row => new CharacterRankRewardData(row));
    /// <summary>
    /// Rows of CharacterRankSkill and of CharacterRankSkillEffect are built independently, and each
    /// constructor is given its own row and no other. The same holds for the other pairs of a skill
    /// and its effects in this list, such as BattleSkill, MemoriaSkill and PassiveSkill.
    /// </summary>
    public CharacterRankSkillData[] CharacterRankSkill { get; } = pack.Table(row => new CharacterRankSkillData(row));
    public CharacterRankSkillEffectData[] CharacterRankSkillEffect { get; } = pack.Table(row => new CharacterRankSkillEffectData(row));
    public ChargeRewardData[] ChargeReward { get; } = pack.Table(row => new ChargeRewardData(row));
    public ChargeRewardGroupData[] ChargeRewardGroup { get; } = pack.Table(row => new ChargeRewardGroupData(row));
    /// <summary>
    /// Reward, group and schedule form a trio of tables here, as with PvpRankingReward;
    /// CampaignMission, LimitedMission and UnitCampaignMission follow the same pattern. Since each
    /// is an array of its own, going through all three levels takes three separate searches.
    /// </summary>
    public ChargeRewardScheduleData[] ChargeRewardSchedule { get; } = pack.Table(row => new ChargeRewardScheduleData(row));
    /// <summary>
    /// A name that sounds like one set of values still stands for an array of rows. Taking element
    /// 0 throws IndexOutOfRangeException if the table is empty, whereas FirstOrDefault without an
    /// argument returns null. The same goes for CommonSetting and Universal.
    /// </summary>
    public ChatSettingsData[] ChatSettings { get; } = pack.Table(row => new ChatSettingsData(row));
    public ChatStampData[] ChatStamp { get; } = pack.Table(row => new ChatStampData(row));
    public ChatStampCategoryData[] ChatStampCategory { get; } = pack.Table(row => new ChatStampCategoryData(row));
    public ClearDlcTriggerData[] ClearDlcTrigger { get; } = pack.Table(row => new ClearDlcTriggerData(row));
    public ComebackLoginBonusData[] ComebackLoginBonus { get; } = pack.Table(row => new ComebackLoginBonusData(row));
    public ComebackLoginBonusRewardData[] ComebackLoginBonusReward { get; } = pack.Table(row => new ComebackLoginBonusRewardData(row));
    public CommonSettingData[] CommonSetting { get; } = pack.Table(row => new CommonSettingData(row));
    /// <summary>
    /// Voice tables are spread over three letters: this one and CustomVoiceSetting under C,
    /// SoundVoice under S, and those that begin with Voice under V. Look in all three places before
    /// adding or changing anything that concerns voices.
    /// </summary>
    public CommonVoiceSettingData[] CommonVoiceSetting { get; } = pack.Table(row => new CommonVoiceSettingData(row));
    public ComposeItemData[] ComposeItem { get; } = pack.Table(row => new ComposeItemData(row));
    public ConsumableItemData[] ConsumableItem { get; } = pack.Table(row => new ConsumableItemData(row));
    public CustomVoiceSettingData[] CustomVoiceSetting { get; } = pack.Table(row => new CustomVoiceSettingData(row));
    public DailyMissionData[] DailyMission { get; } = pack.Table(row => new DailyMissionData(row));
    public DlcItemToDownloadAssetsData[] DlcItemToDownloadAssets { get; } = pack.Table(row => new DlcItemToDownloadAssetsData(row));
    public DlcRequiredData[] DlcRequired { get; } = pack.Table(row => new DlcRequiredData(row));
    public EarnExpectationStepData[] EarnExpectationStep { get; } = pack.Table(row => new EarnExpectationStepData(row));
    public EarnLevelData[] EarnLevel { get; } = pack.Table(row => new EarnLevelData(row));
    public ElementalEventData[] ElementalEvent { get; } = pack.Table(row => new ElementalEventData(row));
    public ElementalEventAreaData[] ElementalEventArea { get; } = pack.Table(row => new ElementalEventAreaData(row));
    /// <summary>
    /// The open conditions have a table apart from ElementalEventArea, so an area can be matched by
    /// several rows or by none. A reader has to settle what no row means: AllWith then gives an
    /// empty array, and a test with All over an empty array is true.
    /// </summary>
    public ElementalEventAreaOpenConditionData[] ElementalEventAreaOpenCondition { get; } =
        pack.Table(row => new ElementalEventAreaOpenConditionData(row));
    public ElementalEventClearRewardData[] ElementalEventClearReward { get; } = pack.Table(row => new ElementalEventClearRewardData(row));
    public ElementalEventConditionalDeckSettingData[] ElementalEventConditionalDeckSetting { get; } =
        pack.Table(row => new ElementalEventConditionalDeckSettingData(row));
    public ElementalEventLevelCorrectionData[] ElementalEventLevelCorrection { get; } =
        pack.Table(row => new ElementalEventLevelCorrectionData(row));
    public ElementalEventQuestData[] ElementalEventQuest { get; } = pack.Table(row => new ElementalEventQuestData(row));
    /// <summary>
    /// What the log says about an unknown id depends on the table having rows.
    /// FirstOrDefaultWithErrorLog takes the table name from the first row; if the table is empty
    /// there is no such row, and for id 5 the message falls back to the type: Not Found
    /// EquipmentData : Id[5].
    /// </summary>
    public EquipmentData[] Equipment { get; } = pack.Table(row => new EquipmentData(row));
    public EquipmentAceAuraEffectData[] EquipmentAceAuraEffect { get; } = pack.Table(row => new EquipmentAceAuraEffectData(row));
    public EquipmentCountData[] EquipmentCount { get; } = pack.Table(row => new EquipmentCountData(row));
    public EquipmentEvolutionData[] EquipmentEvolution { get; } = pack.Table(row => new EquipmentEvolutionData(row));
    public EquipmentEvolutionResourceData[] EquipmentEvolutionResource { get; } =
        pack.Table(row => new EquipmentEvolutionResourceData(row));
    public EquipmentExclusiveEffectData[] EquipmentExclusiveEffect { get; } = pack.Table(row => new EquipmentExclusiveEffectData(row));
    public EquipmentFragmentData[] EquipmentFragment { get; } = pack.Table(row => new EquipmentFragmentData(row));
    /// <summary>
    /// Group and rate are kept apart from EquipmentFragment, and the rates themselves are listed
    /// under S, in ShopEquipmentFragmentExchangeRate and its Detail table. Following an exchange
    /// through the data can thus lead to both ends of the list.
    /// </summary>
    public EquipmentFragmentExchangeGroupData[] EquipmentFragmentExchangeGroup { get; } =
        pack.Table(row => new EquipmentFragmentExchangeGroupData(row));
    public EquipmentGradeSettingData[] EquipmentGradeSetting { get; } = pack.Table(row => new EquipmentGradeSettingData(row));
    public EquipmentGrowData[] EquipmentGrow { get; } = pack.Table(row => new EquipmentGrowData(row));
    public EquipmentGrowResourceData[] EquipmentGrowResource { get; } = pack.Table(row => new EquipmentGrowResourceData(row));
    /// <summary>
    /// The name reads like a map from one id to another, but this is an array, and finding a pair
    /// means scanning it. DlcItemToDownloadAssets is an array too. It follows that several rows may
    /// have the same left side; FirstWith sees only the first of them.
    /// </summary>
    public EquipmentIdToExchangeRateIdData[] EquipmentIdToExchangeRateId { get; } =
        pack.Table(row => new EquipmentIdToExchangeRateIdData(row));
    /// <summary>
    /// Its counterpart is EquipmentAceAuraEffect, at the head of the Equipment tables. The two have
    /// separate row types, so code that handles both auras must read both properties.
    /// </summary>
    public EquipmentLegendAuraEffectData[] EquipmentLegendAuraEffect { get; } = pack.Table(row => new EquipmentLegendAuraEffectData(row));
    public EquipmentLevelData[] EquipmentLevel { get; } = pack.Table(row => new EquipmentLevelData(row));
    public EquipmentPersonalThumbnailDisplayData[] EquipmentPersonalThumbnailDisplay { get; } =
        pack.Table(row => new EquipmentPersonalThumbnailDisplayData(row));
    /// <summary>
    /// Order among similar names turns on the first letter that differs. EquipmentSetEffect comes
    /// before EquipmentSetting because after EquipmentSet one goes on with E and the other with t.
    /// EquipmentSetting thus has nothing to do with EquipmentSet, although it follows directly on
    /// that family.
    /// </summary>
    public EquipmentSetData[] EquipmentSet { get; } = pack.Table(row => new EquipmentSetData(row));
    public EquipmentSetEffectData[] EquipmentSetEffect { get; } = pack.Table(row => new EquipmentSetEffectData(row));
    public EquipmentSettingData[] EquipmentSetting { get; } = pack.Table(row => new EquipmentSettingData(row));
    public EquipmentSubUnitOnlySettingData[] EquipmentSubUnitOnlySetting { get; } =
        pack.Table(row => new EquipmentSubUnitOnlySettingData(row));
    /// <summary>
    /// Thumbnails have two more tables: EquipmentPersonalThumbnailDisplay a little above, and
    /// ProduceEquipmentThumbnailSetting among the Produce tables. This class sets no precedence
    /// among the three; code that reads more than one has to choose which row wins.
    /// </summary>
    public EquipmentThumbnailDisplayData[] EquipmentThumbnailDisplay { get; } = pack.Table(row => new EquipmentThumbnailDisplayData(row));
    public EquipmentTypeSettingData[] EquipmentTypeSetting { get; } = pack.Table(row => new EquipmentTypeSettingData(row));
    /// <summary>
    /// Not the only table of errors: GvgErrorCode is kept separately, with another row type. A code
    /// that is not found in one is not looked up in the other unless the caller does so.
    /// </summary>
    public ErrorData[] Error { get; } = pack.Table(row => new ErrorData(row));
    public EventAdvData[] EventAdv { get; } = pack.Table(row => new EventAdvData(row));
    public EventBonusDescriptionData[] EventBonusDescription { get; } = pack.Table(row => new EventBonusDescriptionData(row));
    public EventTipsData[] EventTips { get; } = pack.Table(row => new EventTipsData(row));
    public FlowerStandData[] FlowerStand { get; } = pack.Table(row => new FlowerStandData(row));
    public FlowerStandBonusPlayerRewardData[] FlowerStandBonusPlayerReward { get; } =
        pack.Table(row => new FlowerStandBonusPlayerRewardData(row));
    /// <summary>
    /// This table stands beside FlowerStandBonusPlayerReward without any link in this class. If a
    /// group can have many rows, AllWith is the call to use, since FirstWith would return one
    /// reward and drop the others without a word.
    /// </summary>
    public FlowerStandBonusRewardGroupData[] FlowerStandBonusRewardGroup { get; } =
        pack.Table(row => new FlowerStandBonusRewardGroupData(row));
    public FlowerStandEnhanceItemData[] FlowerStandEnhanceItem { get; } = pack.Table(row => new FlowerStandEnhanceItemData(row));
    public FlowerStandLevelData[] FlowerStandLevel { get; } = pack.Table(row => new FlowerStandLevelData(row));
    public FlowerStandUnlockEffectData[] FlowerStandUnlockEffect { get; } = pack.Table(row => new FlowerStandUnlockEffectData(row));
    /// <summary>
    /// Even names meant for display come as rows that have to be searched. The result of FirstWith
    /// may be null, so a text taken from it needs a fallback; DataFault.ReportText offers one that
    /// logs and gives the empty text.
    /// </summary>
    public FlowerStandUnlockEffectTypeNameData[] FlowerStandUnlockEffectTypeName { get; } =
        pack.Table(row => new FlowerStandUnlockEffectTypeNameData(row));
    public FunctionUnlockData[] FunctionUnlock { get; } = pack.Table(row => new FunctionUnlockData(row));
    public GachaViewRecommendData[] GachaViewRecommend { get; } = pack.Table(row => new GachaViewRecommendData(row));
    public GalleryData[] Gallery { get; } = pack.Table(row => new GalleryData(row));
    public GenesisBonusData[] GenesisBonus { get; } = pack.Table(row => new GenesisBonusData(row));
    public GenesisLoginBonusData[] GenesisLoginBonus { get; } = pack.Table(row => new GenesisLoginBonusData(row));
    public GenesisLoginBonusRewardData[] GenesisLoginBonusReward { get; } = pack.Table(row => new GenesisLoginBonusRewardData(row));
    /// <summary>
    /// Genesis is the one login bonus here with three levels of tables. The third is again a flat
    /// array, so reaching it from the first takes a search at each step, and each search can come
    /// back empty.
    /// </summary>
    public GenesisLoginBonusRewardDetailData[] GenesisLoginBonusRewardDetail { get; } =
        pack.Table(row => new GenesisLoginBonusRewardDetailData(row));
    public GuildGiftData[] GuildGift { get; } = pack.Table(row => new GuildGiftData(row));
    public GuildGiftItemData[] GuildGiftItem { get; } = pack.Table(row => new GuildGiftItemData(row));
    public GuildHuntDamageData[] GuildHuntDamage { get; } = pack.Table(row => new GuildHuntDamageData(row));
    public GuildHuntRewardData[] GuildHuntReward { get; } = pack.Table(row => new GuildHuntRewardData(row));
    public GuildHuntTreasureBoxData[] GuildHuntTreasureBox { get; } = pack.Table(row => new GuildHuntTreasureBoxData(row));
    public GuildIconData[] GuildIcon { get; } = pack.Table(row => new GuildIconData(row));
    public GuildIconBackgroundData[] GuildIconBackground { get; } = pack.Table(row => new GuildIconBackgroundData(row));
    public GuildInteractionPolicyData[] GuildInteractionPolicy { get; } = pack.Table(row => new GuildInteractionPolicyData(row));
    public GuildLevelData[] GuildLevel { get; } = pack.Table(row => new GuildLevelData(row));
    public GuildRaidBossData[] GuildRaidBoss { get; } = pack.Table(row => new GuildRaidBossData(row));
    public GuildRaidBossRewardData[] GuildRaidBossReward { get; } = pack.Table(row => new GuildRaidBossRewardData(row));
    public GuildRaidBossScheduleData[] GuildRaidBossSchedule { get; } = pack.Table(row => new GuildRaidBossScheduleData(row));
    public GuildRaidDamageCorrectionScheduleData[] GuildRaidDamageCorrectionSchedule { get; } =
        pack.Table(row => new GuildRaidDamageCorrectionScheduleData(row));
    /// <summary>
    /// Four tables differ in a word or two: guild or player, daily or weekly. The first Guild in
    /// the name belongs to all four, and only the second word after it tells them apart. Swapping
    /// two whole lines would still compile, and each property would then be built from the table of
    /// the other.
    /// </summary>
    public GuildRaidGuildDailyRankingData[] GuildRaidGuildDailyRanking { get; } =
        pack.Table(row => new GuildRaidGuildDailyRankingData(row));
    public GuildRaidGuildWeeklyRankingData[] GuildRaidGuildWeeklyRanking { get; } =
        pack.Table(row => new GuildRaidGuildWeeklyRankingData(row));
    public GuildRaidParticipationRewardData[] GuildRaidParticipationReward { get; } =
        pack.Table(row => new GuildRaidParticipationRewardData(row));
    public GuildRaidPlayerDailyRankingData[] GuildRaidPlayerDailyRanking { get; } =
        pack.Table(row => new GuildRaidPlayerDailyRankingData(row));
    public GuildRaidPlayerWeeklyRankingData[] GuildRaidPlayerWeeklyRanking { get; } =
        pack.Table(row => new GuildRaidPlayerWeeklyRankingData(row));
    public GuildRaidPolicyData[] GuildRaidPolicy { get; } = pack.Table(row => new GuildRaidPolicyData(row));
    /// <summary>
    /// This one lies apart from the four ranking tables above because GuildRaidPolicy sorts in
    /// between. It is easily overlooked when the rankings are changed together.
    /// </summary>
    public GuildRaidRankingPlayerRewardData[] GuildRaidRankingPlayerReward { get; } =
        pack.Table(row => new GuildRaidRankingPlayerRewardData(row));
    public GuildRaidScheduleData[] GuildRaidSchedule { get; } = pack.Table(row => new GuildRaidScheduleData(row));
    public GuildTourMessageData[] GuildTourMessage { get; } = pack.Table(row => new GuildTourMessageData(row));
    public GvgAchievementRewardData[] GvgAchievementReward { get; } = pack.Table(row => new GvgAchievementRewardData(row));
    public GvgCharacterBonusData[] GvgCharacterBonus { get; } = pack.Table(row => new GvgCharacterBonusData(row));
    public GvgCharacterBonusEffectData[] GvgCharacterBonusEffect { get; } = pack.Table(row => new GvgCharacterBonusEffectData(row));
    public GvgClassDetailData[] GvgClassDetail { get; } = pack.Table(row => new GvgClassDetailData(row));
    public GvgClassNameData[] GvgClassName { get; } = pack.Table(row => new GvgClassNameData(row));
    public GvgDebuffData[] GvgDebuff { get; } = pack.Table(row => new GvgDebuffData(row));
    public GvgErrorCodeData[] GvgErrorCode { get; } = pack.Table(row => new GvgErrorCodeData(row));
    public GvgFixedRewardDetailData[] GvgFixedRewardDetail { get; } = pack.Table(row => new GvgFixedRewardDetailData(row));
    public GvgLotRewardDetailData[] GvgLotRewardDetail { get; } = pack.Table(row => new GvgLotRewardDetailData(row));
    /// <summary>
    /// The two LotReward tables have a counterpart in GvgFixedRewardDetail, for which there is no
    /// setting table. A reader that expects a setting for both kinds would find one here only for
    /// the lot.
    /// </summary>
    public GvgLotRewardSettingData[] GvgLotRewardSetting { get; } = pack.Table(row => new GvgLotRewardSettingData(row));
    public GvgRewardGroupData[] GvgRewardGroup { get; } = pack.Table(row => new GvgRewardGroupData(row));
    public GvgSeasonData[] GvgSeason { get; } = pack.Table(row => new GvgSeasonData(row));
    public GvgSiteData[] GvgSite { get; } = pack.Table(row => new GvgSiteData(row));
    public GvgSiteGroupData[] GvgSiteGroup { get; } = pack.Table(row => new GvgSiteGroupData(row));
    public GvgSiteLinkData[] GvgSiteLink { get; } = pack.Table(row => new GvgSiteLinkData(row));
    public GvgSiteRewardData[] GvgSiteReward { get; } = pack.Table(row => new GvgSiteRewardData(row));
    public GvgSiteScaleData[] GvgSiteScale { get; } = pack.Table(row => new GvgSiteScaleData(row));
    /// <summary>
    /// This table and GvgSiteTypeRequiredUnitSetting are named for the type of a site, while the
    /// GvgSite tables above are named for the site itself. The value to search with has to be of
    /// the matching kind: if both are plain numbers, the compiler will not notice a mix-up.
    /// </summary>
    public GvgSiteTypeGainPointSettingData[] GvgSiteTypeGainPointSetting { get; } =
        pack.Table(row => new GvgSiteTypeGainPointSettingData(row));
    public GvgSiteTypeRequiredUnitSettingData[] GvgSiteTypeRequiredUnitSetting { get; } =
        pack.Table(row => new GvgSiteTypeRequiredUnitSettingData(row));
    public GvgWeeklyCharacterBonusRewardData[] GvgWeeklyCharacterBonusReward { get; } =
        pack.Table(row => new GvgWeeklyCharacterBonusRewardData(row));
    public GvgWeeklyRewardData[] GvgWeeklyReward { get; } = pack.Table(row => new GvgWeeklyRewardData(row));
    public GvgWeeklyRewardDetailData[] GvgWeeklyRewardDetail { get; } = pack.Table(row => new GvgWeeklyRewardDetailData(row));
    public HelpPrimaryMenuData[] HelpPrimaryMenu { get; } = pack.Table(row => new HelpPrimaryMenuData(row));
    public HelpSecondaryMenuData[] HelpSecondaryMenu { get; } = pack.Table(row => new HelpSecondaryMenuData(row));
    /// <summary>
    /// The three levels of the menu are three tables with three row types and not one table that
    /// refers to itself. A fourth level would therefore need another table in the pack and another
    /// property at the matching place.
    /// </summary>
    public HelpTertiaryMenuData[] HelpTertiaryMenu { get; } = pack.Table(row => new HelpTertiaryMenuData(row));
    public HomeMovieData[] HomeMovie { get; } = pack.Table(row => new HomeMovieData(row));
    public HomeRewardData[] HomeReward { get; } = pack.Table(row => new HomeRewardData(row));
    public HomeRewardDetailData[] HomeRewardDetail { get; } = pack.Table(row => new HomeRewardDetailData(row));
    public HomeSwitchScheduleData[] HomeSwitchSchedule { get; } = pack.Table(row => new HomeSwitchScheduleData(row));
    /// <summary>
    /// Row types are named after the property with Data added, and the plural is kept:
    /// InitialEquipmentsData, InitialItemsData. The rule holds for the dictionaries as well, so a
    /// row type can be found from the property name.
    /// </summary>
    public InitialEquipmentsData[] InitialEquipments { get; } = pack.Table(row => new InitialEquipmentsData(row));
    public InitialItemsData[] InitialItems { get; } = pack.Table(row => new InitialItemsData(row));
    /// <summary>
    /// The whole list has to stay in one part of this partial class. C# runs initializers in
    /// written order within a part but defines no order between parts, so a table moved to another
    /// part could be read at any point in the sequence.
    /// </summary>
    public LessonData[] Lesson { get; } = pack.Table(row => new LessonData(row));
    public LessonItemData[] LessonItem { get; } = pack.Table(row => new LessonItemData(row));
    public LessonSuccessData[] LessonSuccess { get; } = pack.Table(row => new LessonSuccessData(row));
    public LimitedMissionData[] LimitedMission { get; } = pack.Table(row => new LimitedMissionData(row));
    public LimitedMissionGroupData[] LimitedMissionGroup { get; } = pack.Table(row => new LimitedMissionGroupData(row));
    public LimitedMissionScheduleData[] LimitedMissionSchedule { get; } = pack.Table(row => new LimitedMissionScheduleData(row));
    public LinkSkillData[] LinkSkill { get; } = pack.Table(row => new LinkSkillData(row));
    public LinkSkillDeckCountData[] LinkSkillDeckCount { get; } = pack.Table(row => new LinkSkillDeckCountData(row));
    public LinkSkillLevelData[] LinkSkillLevel { get; } = pack.Table(row => new LinkSkillLevelData(row));
    public LinkSkillSubUnitData[] LinkSkillSubUnit { get; } = pack.Table(row => new LinkSkillSubUnitData(row));
    /// <summary>
    /// Kept as a dictionary, with the string in the column Key as its key. The lookups for rows do
    /// not fit, because walking a dictionary yields key and value pairs, which are structs, and
    /// FirstWith accepts only classes. Use TryGetValue for a key that may be absent. The table
    /// takes up its place in the order like any array.
    /// </summary>
    public IReadOnlyDictionary<string, LocalizationData> Localization { get; } =
        pack.KeyedTable(row => row.String("Key"), row => new LocalizationData(row));
    /// <summary>
    /// Unlike Localization above, this is an array. A key cannot be used as its index, and the row
    /// that is wanted has to be searched for.
    /// </summary>
    public LocalizationObjectsData[] LocalizationObjects { get; } = pack.Table(row => new LocalizationObjectsData(row));
    /// <summary>
    /// Shows that case is ignored in the order: after Local, the i of LocalizationObjects comes
    /// before the N of this name. A sort by character code would put capital N before small i and
    /// move this table above Localization, so never let a tool sort these lines that way.
    /// </summary>
    public LocalNotificationData[] LocalNotification { get; } = pack.Table(row => new LocalNotificationData(row));
    public LotteryPhysicalRewardData[] LotteryPhysicalReward { get; } = pack.Table(row => new LotteryPhysicalRewardData(row));
    public MainMissionData[] MainMission { get; } = pack.Table(row => new MainMissionData(row));
    public MainMissionGroupData[] MainMissionGroup { get; } = pack.Table(row => new MainMissionGroupData(row));
    public MarketplaceRateData[] MarketplaceRate { get; } = pack.Table(row => new MarketplaceRateData(row));
    public MedalData[] Medal { get; } = pack.Table(row => new MedalData(row));
    public MemoriaEventSettingData[] MemoriaEventSetting { get; } = pack.Table(row => new MemoriaEventSettingData(row));
    public MemoriaModeSettingData[] MemoriaModeSetting { get; } = pack.Table(row => new MemoriaModeSettingData(row));
    public MemoriaSkillData[] MemoriaSkill { get; } = pack.Table(row => new MemoriaSkillData(row));
    public MemoriaSkillEffectData[] MemoriaSkillEffect { get; } = pack.Table(row => new MemoriaSkillEffectData(row));
    public MemoriaSkillTagData[] MemoriaSkillTag { get; } = pack.Table(row => new MemoriaSkillTagData(row));
    public MemoriaUnitScopeDetailSettingData[] MemoriaUnitScopeDetailSetting { get; } =
        pack.Table(row => new MemoriaUnitScopeDetailSettingData(row));
    public MissionConditionData[] MissionCondition { get; } = pack.Table(row => new MissionConditionData(row));
    public MissionCountGroupData[] MissionCountGroup { get; } = pack.Table(row => new MissionCountGroupData(row));
    /// <summary>
    /// A lookup that fails here with RequiredWith is logged only the first time for a given value,
    /// since the message is the same each time. A quiet log later on does not mean that the row has
    /// been found.
    /// </summary>
    public MissionRewardData[] MissionReward { get; } = pack.Table(row => new MissionRewardData(row));
    public MonthlyLoginBonusData[] MonthlyLoginBonus { get; } = pack.Table(row => new MonthlyLoginBonusData(row));
    public MonthlyLoginBonusDailyRewardData[] MonthlyLoginBonusDailyReward { get; } =
        pack.Table(row => new MonthlyLoginBonusDailyRewardData(row));
    /// <summary>
    /// The monthly bonus has two kinds of reward in two tables, named for the day and for the count
    /// received. Both have to be read to get everything, and neither property refers to the other.
    /// </summary>
    public MonthlyLoginBonusReceivedCountRewardData[] MonthlyLoginBonusReceivedCountReward { get; } =
        pack.Table(row => new MonthlyLoginBonusReceivedCountRewardData(row));
    public MovieData[] Movie { get; } = pack.Table(row => new MovieData(row));
    public MultiPvpBattleDayOfWeekSettingData[] MultiPvpBattleDayOfWeekSetting { get; } =
        pack.Table(row => new MultiPvpBattleDayOfWeekSettingData(row));
    public MultiPvpLeagueData[] MultiPvpLeague { get; } = pack.Table(row => new MultiPvpLeagueData(row));
    public MultiPvpMapData[] MultiPvpMap { get; } = pack.Table(row => new MultiPvpMapData(row));
    public MultiPvpNpcData[] MultiPvpNpc { get; } = pack.Table(row => new MultiPvpNpcData(row));
    public MultiPvpNpcLevelCorrectionData[] MultiPvpNpcLevelCorrection { get; } =
        pack.Table(row => new MultiPvpNpcLevelCorrectionData(row));
    /// <summary>
    /// The name ends in GroupSetting, whereas the same role is called Group for RaidNpc, RaidQuest
    /// and Tower. Searching for LevelCorrectionGroup as the end of a name misses this one.
    /// </summary>
    public MultiPvpNpcLevelCorrectionGroupSettingData[] MultiPvpNpcLevelCorrectionGroupSetting { get; } =
        pack.Table(row => new MultiPvpNpcLevelCorrectionGroupSettingData(row));
    public MultiPvpNpcSettingData[] MultiPvpNpcSetting { get; } = pack.Table(row => new MultiPvpNpcSettingData(row));
    /// <summary>
    /// Three families of NPCs have tables: MultiPvpNpc, ProduceNpc and RaidNpc. Only ProduceNpc and
    /// RaidNpc have a deck table, and only MultiPvpNpc and RaidNpc a skill table, with NpcUnitSkill
    /// standing alone under N. Check the family before copying a lookup from one to another.
    /// </summary>
    public MultiPvpNpcSkillData[] MultiPvpNpcSkill { get; } = pack.Table(row => new MultiPvpNpcSkillData(row));
    public MultiPvpNpcUnitData[] MultiPvpNpcUnit { get; } = pack.Table(row => new MultiPvpNpcUnitData(row));
    public MultiPvpRankingEarnBonusData[] MultiPvpRankingEarnBonus { get; } = pack.Table(row => new MultiPvpRankingEarnBonusData(row));
    public MultiPvpSeasonData[] MultiPvpSeason { get; } = pack.Table(row => new MultiPvpSeasonData(row));
    public MultiPvpSettingData[] MultiPvpSetting { get; } = pack.Table(row => new MultiPvpSettingData(row));
    public MultiPvpSiteData[] MultiPvpSite { get; } = pack.Table(row => new MultiPvpSiteData(row));
    public MultiPvpSiteLevelData[] MultiPvpSiteLevel { get; } = pack.Table(row => new MultiPvpSiteLevelData(row));
    public MultiPvpSiteLinkData[] MultiPvpSiteLink { get; } = pack.Table(row => new MultiPvpSiteLinkData(row));
    /// <summary>
    /// Detail comes before Group throughout this list, as D sorts before G. When following rewards
    /// by hand, the group is therefore often the second property of a pair, as it is here and with
    /// MultiPvpWeeklyRewardDetail.
    /// </summary>
    public MultiPvpSiteRewardDetailData[] MultiPvpSiteRewardDetail { get; } = pack.Table(row => new MultiPvpSiteRewardDetailData(row));
    public MultiPvpSiteRewardGroupData[] MultiPvpSiteRewardGroup { get; } = pack.Table(row => new MultiPvpSiteRewardGroupData(row));
    public MultiPvpTimeSettingData[] MultiPvpTimeSetting { get; } = pack.Table(row => new MultiPvpTimeSettingData(row));
    public MultiPvpTotalPointData[] MultiPvpTotalPoint { get; } = pack.Table(row => new MultiPvpTotalPointData(row));
    public MultiPvpTotalPointRewardData[] MultiPvpTotalPointReward { get; } = pack.Table(row => new MultiPvpTotalPointRewardData(row));
    public MultiPvpWeeklyRewardDetailData[] MultiPvpWeeklyRewardDetail { get; } =
        pack.Table(row => new MultiPvpWeeklyRewardDetailData(row));
    public MultiPvpWeeklyRewardGroupData[] MultiPvpWeeklyRewardGroup { get; } = pack.Table(row => new MultiPvpWeeklyRewardGroupData(row));
    /// <summary>
    /// Comes after MultiPvpWeeklyRewardGroup because l sorts before S once case is ignored. Week
    /// and Weekly are separate words in these names, so this is no part of the Weekly pair above.
    /// </summary>
    public MultiPvpWeekSettingData[] MultiPvpWeekSetting { get; } = pack.Table(row => new MultiPvpWeekSettingData(row));
    public NpcUnitSkillData[] NpcUnitSkill { get; } = pack.Table(row => new NpcUnitSkillData(row));
    public OverallRankingPhysicalRewardData[] OverallRankingPhysicalReward { get; } =
        pack.Table(row => new OverallRankingPhysicalRewardData(row));
    public PassiveSkillData[] PassiveSkill { get; } = pack.Table(row => new PassiveSkillData(row));
    public PassiveSkillAvatarData[] PassiveSkillAvatar { get; } = pack.Table(row => new PassiveSkillAvatarData(row));
    public PassiveSkillEffectData[] PassiveSkillEffect { get; } = pack.Table(row => new PassiveSkillEffectData(row));
    public PassiveSkillForgettingItemSettingData[] PassiveSkillForgettingItemSetting { get; } =
        pack.Table(row => new PassiveSkillForgettingItemSettingData(row));
    public PassiveSkillGroupData[] PassiveSkillGroup { get; } = pack.Table(row => new PassiveSkillGroupData(row));
    public PassiveSkillGroupLevelData[] PassiveSkillGroupLevel { get; } = pack.Table(row => new PassiveSkillGroupLevelData(row));
    /// <summary>
    /// BattleSkillLevelUpProbability is the table of the same kind for battle skills. The two are
    /// read alike but apart, so a lookup helper needs the property as an argument, or a version for
    /// each.
    /// </summary>
    public PassiveSkillLevelUpProbabilityData[] PassiveSkillLevelUpProbability { get; } =
        pack.Table(row => new PassiveSkillLevelUpProbabilityData(row));
    public PassiveSkillLotGroupData[] PassiveSkillLotGroup { get; } = pack.Table(row => new PassiveSkillLotGroupData(row));
    public PhotoData[] Photo { get; } = pack.Table(row => new PhotoData(row));
    public PhotoRelatedCharacterData[] PhotoRelatedCharacter { get; } = pack.Table(row => new PhotoRelatedCharacterData(row));
    public PickupMissionData[] PickupMission { get; } = pack.Table(row => new PickupMissionData(row));
    public PickupMissionScheduleData[] PickupMissionSchedule { get; } = pack.Table(row => new PickupMissionScheduleData(row));
    public PlayerEarnDeckSubUnitLimitData[] PlayerEarnDeckSubUnitLimit { get; } =
        pack.Table(row => new PlayerEarnDeckSubUnitLimitData(row));
    /// <summary>
    /// An array taken from a manager belongs to that manager. Code that stores PlayerRank in a
    /// field goes on reading the same rows after another manager has become current; asking
    /// LoadedDataAllOrNull each time gives the tables in force, or null before anything is loaded.
    /// </summary>
    public PlayerRankData[] PlayerRank { get; } = pack.Table(row => new PlayerRankData(row));
    public PlayerRankBonusData[] PlayerRankBonus { get; } = pack.Table(row => new PlayerRankBonusData(row));
    public PlayerRankUpConditionData[] PlayerRankUpCondition { get; } = pack.Table(row => new PlayerRankUpConditionData(row));
    public PlayerSubUnitInventoryLimitData[] PlayerSubUnitInventoryLimit { get; } =
        pack.Table(row => new PlayerSubUnitInventoryLimitData(row));
    public PresentPartyData[] PresentParty { get; } = pack.Table(row => new PresentPartyData(row));
    public PresentPartyCharacterData[] PresentPartyCharacter { get; } = pack.Table(row => new PresentPartyCharacterData(row));
    public PresentPartyMemberData[] PresentPartyMember { get; } = pack.Table(row => new PresentPartyMemberData(row));
    public PresentPartyMemberRewardData[] PresentPartyMemberReward { get; } = pack.Table(row => new PresentPartyMemberRewardData(row));
    public PresentPartyNormalRewardData[] PresentPartyNormalReward { get; } = pack.Table(row => new PresentPartyNormalRewardData(row));
    public PresentPartyPresentData[] PresentPartyPresent { get; } = pack.Table(row => new PresentPartyPresentData(row));
    /// <summary>
    /// Every reader gets the same array, not a copy. Sorting it in place would change which row
    /// comes first for all of them, and with it the answer of each lookup that takes the first
    /// match. Sort a copy, for example with OrderBy.
    /// </summary>
    public PresentPartyRankData[] PresentPartyRank { get; } = pack.Table(row => new PresentPartyRankData(row));
    public PresentPartyReactionData[] PresentPartyReaction { get; } = pack.Table(row => new PresentPartyReactionData(row));
    public PresentPartyRewardData[] PresentPartyReward { get; } = pack.Table(row => new PresentPartyRewardData(row));
    public PresentPartyTipsData[] PresentPartyTips { get; } = pack.Table(row => new PresentPartyTipsData(row));
    public ProduceBossChallengeRequiredCoinData[] ProduceBossChallengeRequiredCoin { get; } =
        pack.Table(row => new ProduceBossChallengeRequiredCoinData(row));
    public ProduceBossSettingData[] ProduceBossSetting { get; } = pack.Table(row => new ProduceBossSettingData(row));
    /// <summary>
    /// Coins for bulk battles and for the boss challenge are two tables with the same ending,
    /// RequiredCoin. Their row types differ, so the price of one cannot be read from the other by
    /// mistake once the type is written out.
    /// </summary>
    public ProduceBulkBattleRequiredCoinData[] ProduceBulkBattleRequiredCoin { get; } =
        pack.Table(row => new ProduceBulkBattleRequiredCoinData(row));
    public ProduceCampaignWeekdayData[] ProduceCampaignWeekday { get; } = pack.Table(row => new ProduceCampaignWeekdayData(row));
    public ProduceCampaignWeekdayPeriodData[] ProduceCampaignWeekdayPeriod { get; } =
        pack.Table(row => new ProduceCampaignWeekdayPeriodData(row));
    /// <summary>
    /// Day, period and set form three flat tables. The set is listed last by spelling alone, so the
    /// list does not show which of them refers to which; look at the columns of the row types for
    /// that.
    /// </summary>
    public ProduceCampaignWeekdaySetData[] ProduceCampaignWeekdaySet { get; } = pack.Table(row => new ProduceCampaignWeekdaySetData(row));
    public ProduceDropData[] ProduceDrop { get; } = pack.Table(row => new ProduceDropData(row));
    public ProduceDropEquipmentData[] ProduceDropEquipment { get; } = pack.Table(row => new ProduceDropEquipmentData(row));
    public ProduceDropEquipmentGroupDetailData[] ProduceDropEquipmentGroupDetail { get; } =
        pack.Table(row => new ProduceDropEquipmentGroupDetailData(row));
    public ProduceDropItemData[] ProduceDropItem { get; } = pack.Table(row => new ProduceDropItemData(row));
    public ProduceDropSettingData[] ProduceDropSetting { get; } = pack.Table(row => new ProduceDropSettingData(row));
    /// <summary>
    /// Drops are spread over seven neighbouring tables, from ProduceDrop to this one. They are
    /// built one after the other with no check between them, so an id that points from one to the
    /// next may find nothing, and the reader has to cope with null.
    /// </summary>
    public ProduceDropSettingGroupData[] ProduceDropSettingGroup { get; } = pack.Table(row => new ProduceDropSettingGroupData(row));
    public ProduceEquipmentThumbnailSettingData[] ProduceEquipmentThumbnailSetting { get; } =
        pack.Table(row => new ProduceEquipmentThumbnailSettingData(row));
    public ProduceFirstClearRewardItemData[] ProduceFirstClearRewardItem { get; } =
        pack.Table(row => new ProduceFirstClearRewardItemData(row));
    public ProduceFirstClearRewardSettingData[] ProduceFirstClearRewardSetting { get; } =
        pack.Table(row => new ProduceFirstClearRewardSettingData(row));
    /// <summary>
    /// Item, setting and setting group are listed in the order of the alphabet, which here happens
    /// to run from the smallest part to the largest. A search that starts from a group goes through
    /// these three properties from the bottom up.
    /// </summary>
    public ProduceFirstClearRewardSettingGroupData[] ProduceFirstClearRewardSettingGroup { get; } =
        pack.Table(row => new ProduceFirstClearRewardSettingGroupData(row));
    public ProduceLessonAreaData[] ProduceLessonArea { get; } = pack.Table(row => new ProduceLessonAreaData(row));
    public ProduceNpcData[] ProduceNpc { get; } = pack.Table(row => new ProduceNpcData(row));
    public ProduceNpcDeckData[] ProduceNpcDeck { get; } = pack.Table(row => new ProduceNpcDeckData(row));
    public ProduceNpcUnitData[] ProduceNpcUnit { get; } = pack.Table(row => new ProduceNpcUnitData(row));
    public ProducePerformanceData[] ProducePerformance { get; } = pack.Table(row => new ProducePerformanceData(row));
    public ProduceStageData[] ProduceStage { get; } = pack.Table(row => new ProduceStageData(row));
    public ProfileEmblemData[] ProfileEmblem { get; } = pack.Table(row => new ProfileEmblemData(row));
    public ProfileFrameData[] ProfileFrame { get; } = pack.Table(row => new ProfileFrameData(row));
    /// <summary>
    /// A relation between frames and characters has its own table, as has the one between photos
    /// and characters in PhotoRelatedCharacter. With such tables one frame can match several rows,
    /// so AllWith fits better than a lookup that stops at the first.
    /// </summary>
    public ProfileFrameResourceRelationCharacterData[] ProfileFrameResourceRelationCharacter { get; } =
        pack.Table(row => new ProfileFrameResourceRelationCharacterData(row));
    public ProfileIconData[] ProfileIcon { get; } = pack.Table(row => new ProfileIconData(row));
    public ProfileIconFrameData[] ProfileIconFrame { get; } = pack.Table(row => new ProfileIconFrameData(row));
    /// <summary>
    /// PvpEx, Pvp and MultiPvp are three prefixes for three sets of tables. The PvpEx tables come
    /// before PvpRankingReward because E sorts before R, and MultiPvp is far above under M.
    /// </summary>
    public PvpExBattleResultPointData[] PvpExBattleResultPoint { get; } = pack.Table(row => new PvpExBattleResultPointData(row));
    public PvpExBonusSubUnitData[] PvpExBonusSubUnit { get; } = pack.Table(row => new PvpExBonusSubUnitData(row));
    public PvpExComboBonusData[] PvpExComboBonus { get; } = pack.Table(row => new PvpExComboBonusData(row));
    public PvpExDailyRewardData[] PvpExDailyReward { get; } = pack.Table(row => new PvpExDailyRewardData(row));
    public PvpExDailyRewardDetailData[] PvpExDailyRewardDetail { get; } = pack.Table(row => new PvpExDailyRewardDetailData(row));
    public PvpExDisplaySettingData[] PvpExDisplaySetting { get; } = pack.Table(row => new PvpExDisplaySettingData(row));
    public PvpExRankingEarnBonusData[] PvpExRankingEarnBonus { get; } = pack.Table(row => new PvpExRankingEarnBonusData(row));
    /// <summary>
    /// PvpRecoverChallengeCount, ten lines or so below, is the same name without Ex. The row types
    /// keep the two apart, but a search by part of the name finds both, so take care to change the
    /// right one.
    /// </summary>
    public PvpExRecoverChallengeCountData[] PvpExRecoverChallengeCount { get; } =
        pack.Table(row => new PvpExRecoverChallengeCountData(row));
    public PvpExScheduleData[] PvpExSchedule { get; } = pack.Table(row => new PvpExScheduleData(row));
    public PvpExUnitBonusParameterData[] PvpExUnitBonusParameter { get; } = pack.Table(row => new PvpExUnitBonusParameterData(row));
    public PvpExUnitBonusPointData[] PvpExUnitBonusPoint { get; } = pack.Table(row => new PvpExUnitBonusPointData(row));
    public PvpExWeeklyRewardData[] PvpExWeeklyReward { get; } = pack.Table(row => new PvpExWeeklyRewardData(row));
    public PvpExWeeklyRewardDetailData[] PvpExWeeklyRewardDetail { get; } = pack.Table(row => new PvpExWeeklyRewardDetailData(row));
    public PvpRankingRewardData[] PvpRankingReward { get; } = pack.Table(row => new PvpRankingRewardData(row));
    public PvpRankingRewardGroupData[] PvpRankingRewardGroup { get; } = pack.Table(row => new PvpRankingRewardGroupData(row));
    public PvpRankingRewardScheduleData[] PvpRankingRewardSchedule { get; } = pack.Table(row => new PvpRankingRewardScheduleData(row));
    public PvpRecoverChallengeCountData[] PvpRecoverChallengeCount { get; } = pack.Table(row => new PvpRecoverChallengeCountData(row));
    public RaidBossData[] RaidBoss { get; } = pack.Table(row => new RaidBossData(row));
    public RaidBossChallengeCountBuySettingData[] RaidBossChallengeCountBuySetting { get; } =
        pack.Table(row => new RaidBossChallengeCountBuySettingData(row));
    /// <summary>
    /// RaidBoss has four pairs of Detail and Group tables: for damage ranking, damage, points and
    /// ranking. Damage ranking and ranking are two different pairs, and leaving out the word Damage
    /// leads to the other property with no error until the row type matters.
    /// </summary>
    public RaidBossDamageRankingRewardDetailData[] RaidBossDamageRankingRewardDetail { get; } =
        pack.Table(row => new RaidBossDamageRankingRewardDetailData(row));
    public RaidBossDamageRankingRewardGroupData[] RaidBossDamageRankingRewardGroup { get; } =
        pack.Table(row => new RaidBossDamageRankingRewardGroupData(row));
    public RaidBossDamageRewardDetailData[] RaidBossDamageRewardDetail { get; } =
        pack.Table(row => new RaidBossDamageRewardDetailData(row));
    public RaidBossDamageRewardGroupData[] RaidBossDamageRewardGroup { get; } = pack.Table(row => new RaidBossDamageRewardGroupData(row));
    public RaidBossGachaData[] RaidBossGacha { get; } = pack.Table(row => new RaidBossGachaData(row));
    public RaidBossPointRewardDetailData[] RaidBossPointRewardDetail { get; } = pack.Table(row => new RaidBossPointRewardDetailData(row));
    public RaidBossPointRewardGroupData[] RaidBossPointRewardGroup { get; } = pack.Table(row => new RaidBossPointRewardGroupData(row));
    public RaidBossRankingRewardDetailData[] RaidBossRankingRewardDetail { get; } =
        pack.Table(row => new RaidBossRankingRewardDetailData(row));
    public RaidBossRankingRewardGroupData[] RaidBossRankingRewardGroup { get; } =
        pack.Table(row => new RaidBossRankingRewardGroupData(row));
    public RaidClearRewardData[] RaidClearReward { get; } = pack.Table(row => new RaidClearRewardData(row));
    public RaidDropBonusRateLimitData[] RaidDropBonusRateLimit { get; } = pack.Table(row => new RaidDropBonusRateLimitData(row));
    public RaidEncoreEventData[] RaidEncoreEvent { get; } = pack.Table(row => new RaidEncoreEventData(row));
    public RaidEncoreEventClearRewardData[] RaidEncoreEventClearReward { get; } =
        pack.Table(row => new RaidEncoreEventClearRewardData(row));
    public RaidEncoreEventDifficultyConditionData[] RaidEncoreEventDifficultyCondition { get; } =
        pack.Table(row => new RaidEncoreEventDifficultyConditionData(row));
    /// <summary>
    /// This raid has no OpenTime table, while RaidEvent, RaidGuildEvent, RaidRankingEvent and
    /// RaidRegular each have one. Code that goes through the raids by their opening times has to
    /// treat RaidEncoreEvent differently.
    /// </summary>
    public RaidEncoreEventQuestData[] RaidEncoreEventQuest { get; } = pack.Table(row => new RaidEncoreEventQuestData(row));
    public RaidEncoreEventQuestGroupDifficultyData[] RaidEncoreEventQuestGroupDifficulty { get; } =
        pack.Table(row => new RaidEncoreEventQuestGroupDifficultyData(row));
    public RaidEncoreEventTipsData[] RaidEncoreEventTips { get; } = pack.Table(row => new RaidEncoreEventTipsData(row));
    public RaidEncoreEventTipsPageData[] RaidEncoreEventTipsPage { get; } = pack.Table(row => new RaidEncoreEventTipsPageData(row));
    public RaidEncoreEventTotalPointData[] RaidEncoreEventTotalPoint { get; } = pack.Table(row => new RaidEncoreEventTotalPointData(row));
    public RaidEncoreEventTotalPointRewardData[] RaidEncoreEventTotalPointReward { get; } =
        pack.Table(row => new RaidEncoreEventTotalPointRewardData(row));
    public RaidEventData[] RaidEvent { get; } = pack.Table(row => new RaidEventData(row));
    public RaidEventAddCountData[] RaidEventAddCount { get; } = pack.Table(row => new RaidEventAddCountData(row));
    public RaidEventChallengeCountBuySettingData[] RaidEventChallengeCountBuySetting { get; } =
        pack.Table(row => new RaidEventChallengeCountBuySettingData(row));
    public RaidEventOpenTimeData[] RaidEventOpenTime { get; } = pack.Table(row => new RaidEventOpenTimeData(row));
    public RaidEventQuestData[] RaidEventQuest { get; } = pack.Table(row => new RaidEventQuestData(row));
    /// <summary>
    /// Two words are in the opposite order in GuildRaidBoss and its relatives under G.
    /// RaidGuildEvent and GuildRaid are separate families with tables of their own, and an id from
    /// one is of no use in the other.
    /// </summary>
    public RaidGuildEventData[] RaidGuildEvent { get; } = pack.Table(row => new RaidGuildEventData(row));
    public RaidGuildEventOpenTimeData[] RaidGuildEventOpenTime { get; } = pack.Table(row => new RaidGuildEventOpenTimeData(row));
    public RaidGuildEventRankingRewardDetailData[] RaidGuildEventRankingRewardDetail { get; } =
        pack.Table(row => new RaidGuildEventRankingRewardDetailData(row));
    public RaidGuildEventRankingRewardRangeData[] RaidGuildEventRankingRewardRange { get; } =
        pack.Table(row => new RaidGuildEventRankingRewardRangeData(row));
    public RaidGuildEventRewardDetailData[] RaidGuildEventRewardDetail { get; } =
        pack.Table(row => new RaidGuildEventRewardDetailData(row));
    public RaidGuildEventRewardGroupData[] RaidGuildEventRewardGroup { get; } = pack.Table(row => new RaidGuildEventRewardGroupData(row));
    public RaidNpcData[] RaidNpc { get; } = pack.Table(row => new RaidNpcData(row));
    public RaidNpcDeckData[] RaidNpcDeck { get; } = pack.Table(row => new RaidNpcDeckData(row));
    public RaidNpcLevelCorrectionData[] RaidNpcLevelCorrection { get; } = pack.Table(row => new RaidNpcLevelCorrectionData(row));
    public RaidNpcLevelCorrectionGroupData[] RaidNpcLevelCorrectionGroup { get; } =
        pack.Table(row => new RaidNpcLevelCorrectionGroupData(row));
    /// <summary>
    /// Skill and SkillGroup are two arrays. To get from a group to its skills, first find the group
    /// and then search here; as each lookup starts again at row 0, gather the group's rows once
    /// when many units share it.
    /// </summary>
    public RaidNpcSkillData[] RaidNpcSkill { get; } = pack.Table(row => new RaidNpcSkillData(row));
    public RaidNpcSkillGroupData[] RaidNpcSkillGroup { get; } = pack.Table(row => new RaidNpcSkillGroupData(row));
    public RaidNpcUnitData[] RaidNpcUnit { get; } = pack.Table(row => new RaidNpcUnitData(row));
    public RaidQuestData[] RaidQuest { get; } = pack.Table(row => new RaidQuestData(row));
    public RaidQuestLevelCorrectionData[] RaidQuestLevelCorrection { get; } = pack.Table(row => new RaidQuestLevelCorrectionData(row));
    /// <summary>
    /// Both this table and RaidNpcLevelCorrectionGroup exist, one for quests and one for NPCs.
    /// Nothing in this class combines the two corrections, so how they act together is up to the
    /// code that reads them.
    /// </summary>
    public RaidQuestLevelCorrectionGroupData[] RaidQuestLevelCorrectionGroup { get; } =
        pack.Table(row => new RaidQuestLevelCorrectionGroupData(row));
    public RaidQuestSettingData[] RaidQuestSetting { get; } = pack.Table(row => new RaidQuestSettingData(row));
    public RaidRandomRewardData[] RaidRandomReward { get; } = pack.Table(row => new RaidRandomRewardData(row));
    public RaidRandomRewardGroupData[] RaidRandomRewardGroup { get; } = pack.Table(row => new RaidRandomRewardGroupData(row));
    public RaidRankingEventData[] RaidRankingEvent { get; } = pack.Table(row => new RaidRankingEventData(row));
    public RaidRankingEventAddCountData[] RaidRankingEventAddCount { get; } = pack.Table(row => new RaidRankingEventAddCountData(row));
    public RaidRankingEventBestCharacterData[] RaidRankingEventBestCharacter { get; } =
        pack.Table(row => new RaidRankingEventBestCharacterData(row));
    /// <summary>
    /// Its name begins with the whole name of RaidRankingEventBestCharacter and so follows it
    /// directly. The prefix alone is therefore not enough when searching: it finds both tables.
    /// </summary>
    public RaidRankingEventBestCharacterRankingRewardData[] RaidRankingEventBestCharacterRankingReward { get; } =
        pack.Table(row => new RaidRankingEventBestCharacterRankingRewardData(row));
    public RaidRankingEventChallengeCountBuySettingData[] RaidRankingEventChallengeCountBuySetting { get; } =
        pack.Table(row => new RaidRankingEventChallengeCountBuySettingData(row));
    public RaidRankingEventOpenTimeData[] RaidRankingEventOpenTime { get; } = pack.Table(row => new RaidRankingEventOpenTimeData(row));
    public RaidRankingEventOverallPointData[] RaidRankingEventOverallPoint { get; } =
        pack.Table(row => new RaidRankingEventOverallPointData(row));
    /// <summary>
    /// Point rewards and ranking rewards are separate tables, this one and
    /// RaidRankingEventOverallRankingReward. Both start with RaidRankingEventOverall, so read the
    /// name to its end before using either.
    /// </summary>
    public RaidRankingEventOverallPointRewardData[] RaidRankingEventOverallPointReward { get; } =
        pack.Table(row => new RaidRankingEventOverallPointRewardData(row));
    public RaidRankingEventOverallRankingRewardData[] RaidRankingEventOverallRankingReward { get; } =
        pack.Table(row => new RaidRankingEventOverallRankingRewardData(row));
    public RaidRankingEventPresentBonusData[] RaidRankingEventPresentBonus { get; } =
        pack.Table(row => new RaidRankingEventPresentBonusData(row));
    public RaidRankingEventTermData[] RaidRankingEventTerm { get; } = pack.Table(row => new RaidRankingEventTermData(row));
    public RaidRankingEventTermQuestData[] RaidRankingEventTermQuest { get; } = pack.Table(row => new RaidRankingEventTermQuestData(row));
    public RaidRegularData[] RaidRegular { get; } = pack.Table(row => new RaidRegularData(row));
    public RaidRegularOpenTimeData[] RaidRegularOpenTime { get; } = pack.Table(row => new RaidRegularOpenTimeData(row));
    public RaidRegularQuestScheduleSettingData[] RaidRegularQuestScheduleSetting { get; } =
        pack.Table(row => new RaidRegularQuestScheduleSettingData(row));
    public RaidScoreRewardItemData[] RaidScoreRewardItem { get; } = pack.Table(row => new RaidScoreRewardItemData(row));
    public RaidScoreRewardSettingData[] RaidScoreRewardSetting { get; } = pack.Table(row => new RaidScoreRewardSettingData(row));
    public RedeemItemData[] RedeemItem { get; } = pack.Table(row => new RedeemItemData(row));
    public RegionLanguageData[] RegionLanguage { get; } = pack.Table(row => new RegionLanguageData(row));
    public RemakeEquipmentSettingData[] RemakeEquipmentSetting { get; } = pack.Table(row => new RemakeEquipmentSettingData(row));
    /// <summary>
    /// Here the key is the column Key read as a PathType, so callers ask with an enum value and a
    /// misspelt name does not compile. A member of PathType without a row is still possible as far
    /// as this class goes; TryGetValue covers that case, and the indexer does not.
    /// </summary>
    public IReadOnlyDictionary<PathType, ResourcePathsData> ResourcePaths { get; } =
        pack.KeyedTable(row => row.Enum<PathType>("Key"), row => new ResourcePathsData(row));
    public ShopEquipmentFragmentExchangeRateData[] ShopEquipmentFragmentExchangeRate { get; } =
        pack.Table(row => new ShopEquipmentFragmentExchangeRateData(row));
    /// <summary>
    /// Rate and detail are both arrays, so a rate with several details needs AllWith on this
    /// property. An empty result is not logged, and the caller has to report it if a rate without
    /// details is wrong.
    /// </summary>
    public ShopEquipmentFragmentExchangeRateDetailData[] ShopEquipmentFragmentExchangeRateDetail { get; } =
        pack.Table(row => new ShopEquipmentFragmentExchangeRateDetailData(row));
    public ShopVipArticleData[] ShopVipArticle { get; } = pack.Table(row => new ShopVipArticleData(row));
    public ShopVipArticleDetailData[] ShopVipArticleDetail { get; } = pack.Table(row => new ShopVipArticleDetailData(row));
    public SkillCharacteristicData[] SkillCharacteristic { get; } = pack.Table(row => new SkillCharacteristicData(row));
    /// <summary>
    /// Music and sound effects are dictionaries with different key types, BgmType and SeType. Even
    /// if two members have the same number, a key for one cannot be passed to the other without a
    /// cast.
    /// </summary>
    public IReadOnlyDictionary<BgmType, SoundBgmData> SoundBgm { get; } =
        pack.KeyedTable(row => row.Enum<BgmType>("Key"), row => new SoundBgmData(row));
    public IReadOnlyDictionary<SeType, SoundSeData> SoundSe { get; } =
        pack.KeyedTable(row => row.Enum<SeType>("Key"), row => new SoundSeData(row));
    /// <summary>
    /// Voices break the pattern of the two sound tables above: this is an array, without a key of
    /// its own, and a row has to be found by one of its columns.
    /// </summary>
    public SoundVoiceData[] SoundVoice { get; } = pack.Table(row => new SoundVoiceData(row));
    public StageUpPassData[] StageUpPass { get; } = pack.Table(row => new StageUpPassData(row));
    public StageUpPassBuffData[] StageUpPassBuff { get; } = pack.Table(row => new StageUpPassBuffData(row));
    public SubUnitData[] SubUnit { get; } = pack.Table(row => new SubUnitData(row));
    public SubUnitAvatarData[] SubUnitAvatar { get; } = pack.Table(row => new SubUnitAvatarData(row));
    public SubUnitAvatarPassiveSkillData[] SubUnitAvatarPassiveSkill { get; } = pack.Table(row => new SubUnitAvatarPassiveSkillData(row));
    public SubUnitFaceData[] SubUnitFace { get; } = pack.Table(row => new SubUnitFaceData(row));
    /// <summary>
    /// These missions have two reward tables, one for items and one for unit parameters. A reader
    /// that looks only at SubUnitMissionItemReward leaves out the other kind.
    /// </summary>
    public SubUnitMissionData[] SubUnitMission { get; } = pack.Table(row => new SubUnitMissionData(row));
    public SubUnitMissionConditionData[] SubUnitMissionCondition { get; } = pack.Table(row => new SubUnitMissionConditionData(row));
    public SubUnitMissionItemRewardData[] SubUnitMissionItemReward { get; } = pack.Table(row => new SubUnitMissionItemRewardData(row));
    public SubUnitMissionUnitParameterRewardData[] SubUnitMissionUnitParameterReward { get; } =
        pack.Table(row => new SubUnitMissionUnitParameterRewardData(row));
    public SubUnitOpenRewardGroupData[] SubUnitOpenRewardGroup { get; } = pack.Table(row => new SubUnitOpenRewardGroupData(row));
    public SubUnitTrainingItemData[] SubUnitTrainingItem { get; } = pack.Table(row => new SubUnitTrainingItemData(row));
    public SwitchBgmData[] SwitchBgm { get; } = pack.Table(row => new SwitchBgmData(row));
    public TalentPassiveSkillData[] TalentPassiveSkill { get; } = pack.Table(row => new TalentPassiveSkillData(row));
    public TitleSwitchScheduleData[] TitleSwitchSchedule { get; } = pack.Table(row => new TitleSwitchScheduleData(row));
    public TowerData[] Tower { get; } = pack.Table(row => new TowerData(row));
    /// <summary>
    /// Tower tables are read in one run, but the run is not a unit. If a table is added to the pack
    /// between two of them, its property must go between the same two here, even where the name
    /// would sort elsewhere.
    /// </summary>
    public TowerChallengeCountBuySettingData[] TowerChallengeCountBuySetting { get; } =
        pack.Table(row => new TowerChallengeCountBuySettingData(row));
    public TowerLevelCorrectionData[] TowerLevelCorrection { get; } = pack.Table(row => new TowerLevelCorrectionData(row));
    public TowerLevelCorrectionGroupData[] TowerLevelCorrectionGroup { get; } = pack.Table(row => new TowerLevelCorrectionGroupData(row));
    public TowerStageData[] TowerStage { get; } = pack.Table(row => new TowerStageData(row));
    public TowerStageRewardDetailData[] TowerStageRewardDetail { get; } = pack.Table(row => new TowerStageRewardDetailData(row));
    public TowerStageRewardGroupData[] TowerStageRewardGroup { get; } = pack.Table(row => new TowerStageRewardGroupData(row));
    /// <summary>
    /// For a row with a column of numbers parted by commas, ConvertToIntArray gives the values. The
    /// text 3,,5 yields 3 and 5 and one log line for the empty piece, while an empty text yields no
    /// numbers and no log line. Positions can therefore shift, so do not count on the index of a
    /// number.
    /// </summary>
    public TreasureBoxConditionsData[] TreasureBoxConditions { get; } = pack.Table(row => new TreasureBoxConditionsData(row));
    public TreasureBoxLotteryData[] TreasureBoxLottery { get; } = pack.Table(row => new TreasureBoxLotteryData(row));
    public TreasureBoxSelectData[] TreasureBoxSelect { get; } = pack.Table(row => new TreasureBoxSelectData(row));
    public TutorialAdvData[] TutorialAdv { get; } = pack.Table(row => new TutorialAdvData(row));
    public TutorialAfterSignupData[] TutorialAfterSignup { get; } = pack.Table(row => new TutorialAfterSignupData(row));
    public TutorialDialogData[] TutorialDialog { get; } = pack.Table(row => new TutorialDialogData(row));
    public TutorialLogPassingPointData[] TutorialLogPassingPoint { get; } = pack.Table(row => new TutorialLogPassingPointData(row));
    public TutorialMessageData[] TutorialMessage { get; } = pack.Table(row => new TutorialMessageData(row));
    public TutorialMessagePictureData[] TutorialMessagePicture { get; } = pack.Table(row => new TutorialMessagePictureData(row));
    public TutorialMovieData[] TutorialMovie { get; } = pack.Table(row => new TutorialMovieData(row));
    /// <summary>
    /// Steps are in the order of the table, not sorted here by any number. Code that needs the next
    /// step should go by a column and not by the next index, unless the table is known to be in
    /// that order.
    /// </summary>
    public TutorialStepData[] TutorialStep { get; } = pack.Table(row => new TutorialStepData(row));
    public TutorialTipsData[] TutorialTips { get; } = pack.Table(row => new TutorialTipsData(row));
    public TutorialTipsPageData[] TutorialTipsPage { get; } = pack.Table(row => new TutorialTipsPageData(row));
    public UnitCampaignMissionData[] UnitCampaignMission { get; } = pack.Table(row => new UnitCampaignMissionData(row));
    public UnitCampaignMissionGroupData[] UnitCampaignMissionGroup { get; } = pack.Table(row => new UnitCampaignMissionGroupData(row));
    public UnitCampaignMissionMemberData[] UnitCampaignMissionMember { get; } = pack.Table(row => new UnitCampaignMissionMemberData(row));
    public UnitCampaignMissionScheduleData[] UnitCampaignMissionSchedule { get; } =
        pack.Table(row => new UnitCampaignMissionScheduleData(row));
    public UnitTagData[] UnitTag { get; } = pack.Table(row => new UnitTagData(row));
    public UnitTrainingData[] UnitTraining { get; } = pack.Table(row => new UnitTrainingData(row));
    public UnitTrainingEffectData[] UnitTrainingEffect { get; } = pack.Table(row => new UnitTrainingEffectData(row));
    public UnitTrainingEffectGroupData[] UnitTrainingEffectGroup { get; } = pack.Table(row => new UnitTrainingEffectGroupData(row));
    public UniversalData[] Universal { get; } = pack.Table(row => new UniversalData(row));
    /// <summary>
    /// If a text column is searched with FirstWith, the comparison is exact: capitals and spaces
    /// count, so App does not match app. Bring the value into the form that the table uses before
    /// asking.
    /// </summary>
    public UrlSchemeCampaignData[] UrlSchemeCampaign { get; } = pack.Table(row => new UrlSchemeCampaignData(row));
    public ViewOtherData[] ViewOther { get; } = pack.Table(row => new ViewOtherData(row));
    public ViewTokenData[] ViewToken { get; } = pack.Table(row => new ViewTokenData(row));
    public VipBonusData[] VipBonus { get; } = pack.Table(row => new VipBonusData(row));
    public VipLevelData[] VipLevel { get; } = pack.Table(row => new VipLevelData(row));
    public VipLevelRewardData[] VipLevelReward { get; } = pack.Table(row => new VipLevelRewardData(row));
    public VipLoginBonusData[] VipLoginBonus { get; } = pack.Table(row => new VipLoginBonusData(row));
    /// <summary>
    /// Name and type are no help in telling this apart from SoundVoice at a glance, yet they are
    /// two tables. Voice is the first of the five properties that begin with the word.
    /// </summary>
    public VoiceData[] Voice { get; } = pack.Table(row => new VoiceData(row));
    public VoiceConditionData[] VoiceCondition { get; } = pack.Table(row => new VoiceConditionData(row));
    public VoiceCueData[] VoiceCue { get; } = pack.Table(row => new VoiceCueData(row));
    public VoiceEvolutionData[] VoiceEvolution { get; } = pack.Table(row => new VoiceEvolutionData(row));
    public VoiceHomeData[] VoiceHome { get; } = pack.Table(row => new VoiceHomeData(row));
    public WalletClientUrlSchemeData[] WalletClientUrlScheme { get; } = pack.Table(row => new WalletClientUrlSchemeData(row));
    public WorldData[] World { get; } = pack.Table(row => new WorldData(row));
    public WorldGroupData[] WorldGroup { get; } = pack.Table(row => new WorldGroupData(row));
    /// <summary>
    /// Last in the list, and read when all the others have been. If any initializer throws,
    /// construction ends there and the caller receives no half-filled manager, which is in keeping
    /// with the promise of LoadTablesAll that a refused pack leaves the tables as they were. A
    /// table appended to the pack gets its property below this one.
    /// </summary>
    public WorldGroupAssignmentData[] WorldGroupAssignment { get; } = pack.Table(row => new WorldGroupAssignmentData(row));
}
