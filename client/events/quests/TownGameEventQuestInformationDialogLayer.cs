/*
 * Fills the dialog that describes one quest: its opponents, its rewards by kind and its score
 * prizes. InitializeOnce finds the quest and its event from the dialog's properties and hands the
 * pieces to the sections, which hide themselves when they get nothing. Opponents and rewards are
 * drawn by copying a prototype into the prototype's parent. Nothing here removes those copies, so
 * a second setup of the same section would add to the first.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Who waits in a quest, and what it brings. All of it is game data.</summary>
public sealed class TownGameEventQuestInformationDialogLayer : ViewLayer<GameEventRaidQuestInformationDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text questName = null!;
    public Node specialRuleRoot = null!;
    [Below, Prototype] public GameEventQuestEnemyInformationIcon enemyIcon = null!;
    public GameEventQuestRewardSection firstRewards = null!;
    public GameEventQuestRewardSection normalRewards = null!;

    /// <summary>What a guest drops as often as the damage comes to a full hundred.</summary>
    public GameEventQuestRewardSection damageRewards = null!;

    public GameEventQuestRewardSection rareRewards = null!;
    public GameEventQuestRewardSection randomRewards = null!;
    public Node scoreItemRoot = null!;
    [Below] public List<GameEventScoreRewardCell> scoreRewardCells = [];

    protected override void InitializeOnce()
    {
        var quest = new GameEventQuestRef(Properties.RaidType, Properties.RaidId, Properties.QuestID);
        var gameEvent = Properties.RaidType.ToGameEvent(Properties.RaidId);
        // The detail button of a list row does not set the flag in the properties, so the quest is
        // also compared with the one the guild event names. Outside a guild event that id is null
        // and matches nothing.
        var countsDamage = Properties.IsOverkillableQuest || gameEvent.AsRaidGuildEvent()?.OverkillableQuestId == Properties.QuestID;
        questName.Set(quest.Name);
        specialRuleRoot.SetActive(countsDamage);
        foreach (var npc in GameEventUtility.NpcsOf(quest.NpcDeckId))
            enemyIcon.Copy(enemyIcon.Node.Parent).Setup(npc, Properties.RaidId);
        if (quest.Setting is { } setting)
            InitializeRewards(setting, quest.CorrectionGroupId, gameEvent.AsRaidBoss());
        // The score part is hidden for a quest that counts damage, and for one whose setting is of
        // another type, because the cast then gives null.
        InitializeScore(countsDamage ? null : quest.Setting as RaidQuestSettingData);
        this.OpenUntilClosed(dialog);
    }

    void InitializeRewards(IGameEventQuestSetting setting, int correctionGroupId, RaidBossData? boss)
    {
        var isOneGroup = setting.FirstClearRewardGroupId == setting.NormalClearRewardGroupId;
        // With groups 7 and 7 there is one section, "NormalReward". With 7 and 8 the first is
        // "FirstTimeRewards" if there is a normal reward to tell it from, and plain "Rewards" if
        // not.
        var firstLabel = isOneGroup ? "NormalReward" : setting.HasNormalReward() ? "FirstTimeRewards" : "Rewards";
        // Splits the random finds into the boss's epic item and the rest. Without a boss the type
        // comparison fails first, so boss.EpicItemId is not reached. A lookup answers a missing
        // key with an empty sequence, which hides that section.
        var finds = setting.RandomRewards().ToLookup(find => find.ItemType == boss?.EpicItemType && find.ItemId == boss.EpicItemId);
        firstRewards.Setup(firstLabel, Group(setting.FirstClearRewardGroupId), correctionGroupId);
        // A shared group is already listed in the first section, so this one is given nothing and
        // hides.
        normalRewards.Setup("NormalReward", isOneGroup ? [] : Group(setting.NormalClearRewardGroupId), correctionGroupId);
        damageRewards.Setup("events.info.damage", boss is null ? [] : [boss.PointReward], correctionGroupId: 0);
        rareRewards.Setup("events.info.rare", finds[true], correctionGroupId);
        randomRewards.Setup("events.info.random", finds[false], correctionGroupId);

        IEnumerable<IGameEventReward> Group(int id) =>
            Properties.RaidType.ClearRewardsAll().Where(reward => reward.RewardGroupId == id);
    }

    void InitializeScore(RaidQuestSettingData? setting)
    {
        scoreItemRoot.SetActive(setting?.HasScoreReward() == true);
        // Each cell looks for the reward of its own grade; if there is none it gets null and
        // hides.
        foreach (var cell in scoreRewardCells)
            cell.Setup(setting?.ScoreRewards.FirstOrDefault(reward => reward.BattleScore == cell.battleScore));
    }
}

/// <summary>A heading over things. Without any it is hidden.</summary>
public sealed class GameEventQuestRewardSection : Component
{
    public Text label = null!;
    [Below, Prototype] public CommonItemTypeThumbnail rewardIcon = null!;

    public void Setup(string labelKey, IEnumerable<IGameEventReward> rewards, int correctionGroupId)
    {
        var level = EntityRepository.Get<GameEventEntity>()?.PromotionLevel ?? 0;
        label.SetLocalizationKey(labelKey);
        // The rewards are enumerated here and again in the loop, so a caller may pass a lazy
        // query, as Group does, but not a sequence that can be read just once.
        Node.SetActive(rewards.Any());
        foreach (var reward in rewards)
            rewardIcon.Copy(rewardIcon.Node.Parent).Setup(
                reward.ItemType, reward.ItemId, reward.CorrectedItemQuantity(correctionGroupId, level),
                roundQuantity: reward.ItemType == ItemType.money);
    }
}

public sealed class GameEventScoreRewardCell : Component
{
    /// <summary>
    /// The dialog matches rewards on this value, so it has to be set before InitializeScore runs.
    /// </summary>
    public RaidBattleScore battleScore;
    public GameEventBattleScore grade = null!;
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text descriptionText = null!;

    public void Setup(IGameEventScoreReward? model)
    {
        Node.SetActive(model is not null);
        if (model is null)
            return;
        grade.Setup(hasScore: true, battleScore);
        thumbnail.Setup(model);
        descriptionText.Set(model.Turn);
    }
}

public sealed class GameEventQuestEnemyInformationIcon : Component
{
    public CommonUnitProfile profile = null!;
    public Node noSkills = null!;

    /// <summary>As many as are shown at most.</summary>
    [Below] public List<GameEventQuestEnemyInformationSkill> enemySkills = [];

    public void Setup(RaidNpcData npc, int raidId)
    {
        profile.Setup(npc, GameEventUtility.QuestThumbnailPath(raidId, npc.QuestThumbnailId));
        var skills = MasterDataManager.Current.RaidNpcSkill.AllWith(skill => skill.NpcSkillGroupId, npc.NpcSkillGroupId)
            .OrderBy(skill => skill.Position).ToList();
        noSkills.SetActive(skills.Count == 0);
        // The number of cells is fixed. With three cells and two skills the third cell gets null
        // and hides; with five skills the last two by position are not shown.
        foreach (var (index, cell) in enemySkills.Index())
            cell.Setup(skills.ElementAtOrDefault(index));
    }
}

public sealed class GameEventQuestEnemyInformationSkill : Component
{
    public SkillIcon skillIcon = null!;
    public Text skillName = null!;

    public void Setup(RaidNpcSkillData? data)
    {
        // Without data the id compared is null and no row matches, so an unused cell and a skill
        // missing from the game data both end up hidden.
        var skill = MasterDataManager.Current.BattleSkill.FirstOrDefault(row => row.Id == data?.BattleSkillId);
        Node.SetActive(skill is not null);
        if (skill is null)
            return;
        skillName.Set(skill.Name);
        skillIcon.Setup(SkillIcon.Type.Battle, skill.Id);
    }
}
