/*
 * Works out where the player stands on each step of a Friendship and sorts the steps into tabs.
 * CreateTabModels takes the valid steps of one character from the master data, asks StatusOf for
 * the state of each against the player's ranks, and groups them by weapon type. The models are a
 * snapshot: after the ranks change, the tabs have to be created again.
 */
namespace Korvane.Town.Archive;

/// <summary>Still ahead, reached, or ready to be collected.</summary>
public enum RankUpStatus { Progress, Received, Already }

/// <summary>One step of a Friendship.</summary>
/// <param name="IsActivatedPassiveSkillWithOtherWeaponType">Its skill has come already, by another weapon's step.</param>
public sealed record ArchiveCharacterRankUpRewardModel(
    CharacterRankConditionData Condition, RankUpStatus Status, bool IsActivatedPassiveSkillWithOtherWeaponType)
{
    public string Title => MasterDataManager.Current.CharacterRank.FirstOrDefault(Condition.CharacterRankId)?.Name ?? "";
    public CharacterRankRewardData[] Rewards => MasterDataManager.Current.CharacterRankReward.AllWith(row => row.ConditionId, Condition.Id);
    public PassiveSkillData? PassiveSkill => Condition.CharacterRankSkill?.SkillEffect?.PassiveSkill;

    /// <summary>
    /// A skill can hang on two steps. Once the other one has brought it, it is shown only on a
    /// received step of the default weapon type, so it is not promised twice.
    /// </summary>
    public bool IsShowPassiveSkill => PassiveSkill is not null
        && (!IsActivatedPassiveSkillWithOtherWeaponType || (Status == RankUpStatus.Received && Condition.IsDefaultWeaponType));
}

/// <summary>The steps of one weapon type: what is ready, then what is ahead, then what is done.</summary>
public sealed record ArchiveCharacterRankTabModel(WeaponType WeaponType, ArchiveCharacterRankUpRewardModel[] RewardModels)
{
    /// <summary>
    /// Ready steps sort as -1, Progress as 0 and Received as 1, so a ready step is first in its
    /// tab; the dialog's badges look only at that first entry.
    /// </summary>
    public static ArchiveCharacterRankTabModel[] CreateTabModels(ArchiveCharacterRank ranks) => [..
        from step in MasterDataManager.Current.CharacterRankCondition
        where step.CharacterId == ranks.CharacterId && step.IsValid
        let skill = step.CharacterRankSkill
        let twin = skill?.ConditionId == step.Id ? skill.Condition2 : skill?.Condition1
        let model = new ArchiveCharacterRankUpRewardModel(step, StatusOf(step, ranks), twin is { IsValid: true } && ranks.IsActive(twin))
        orderby step.WeaponType, model.Status == RankUpStatus.Already ? -1 : (int)model.Status, step.RequiredStarLevel
        group model by step.WeaponType into tab
        select new ArchiveCharacterRankTabModel(tab.Key, [.. tab])];

    static RankUpStatus StatusOf(CharacterRankConditionData step, ArchiveCharacterRank ranks)
    {
        var record = ranks.GetCharacterRank(step.WeaponType);
        var reached = record.Condition?.Order ?? 0;
        // With step 3 reached, step 2 is Received, step 4 is Already if its conditions are met,
        // and step 5 stays in Progress even if its own are met.
        return step.Order <= reached ? RankUpStatus.Received
            : step.Order == reached + 1 && record.IsMeetCondition(step) ? RankUpStatus.Already
            : RankUpStatus.Progress;
    }
}
