/*
 * Keeps the set of ticked skills and derives the counts, the cost and both limits from it on each
 * read, so none of them can fall out of step with the ticks. A view calls TryToggle and then reads
 * the properties again.
 */
namespace Korvane.Town.Member.Skill;

/// <summary>Which knacks are ticked to be forgotten, and whether one more may be.</summary>
public sealed class MemberSkillRemoveModel(
    int passiveSkillAcquiredNumberByBreed, PassiveSkillData[] removablePassiveSkills, PassiveSkillForgettingItemSettingData forgetItem)
{
    readonly HashSet<PassiveSkillData> ticked = [];

    public PassiveSkillForgettingItemSettingData ForgetItem => forgetItem;
    public PassiveSkillData[] RemovablePassiveSkills => removablePassiveSkills;

    /// <summary>In the order of the rows.</summary>
    public PassiveSkillData[] RemovePassiveSkills => Array.FindAll(removablePassiveSkills, ticked.Contains);

    public int PassiveSkillRemoveCount => ticked.Count;
    public int AcquiredNumberAfter => passiveSkillAcquiredNumberByBreed - ticked.Count;
    public long ItemQuantity => (long)forgetItem.ItemQuantity * ticked.Count;
    public bool IsMaxRemoveCountForAcquireNumber => AcquiredNumberAfter <= 0;
    /// <summary>
    /// Looks one tick ahead. At 3 items a skill, with 2 ticked and 8 owned, 6 + 3 &gt; 8 holds and
    /// a third tick is refused.
    /// </summary>
    public bool IsMaxRemoveCountForItem => ItemQuantity + forgetItem.ItemQuantity > forgetItem.ItemType.ToPossession(forgetItem.ItemId);

    public bool IsChecked(PassiveSkillData skill) => ticked.Contains(skill);

    /// <summary>
    /// A ticked skill stays enabled at either limit, or it could not be unticked again.
    /// </summary>
    public bool IsEnabled(PassiveSkillData skill) => IsChecked(skill) || !(IsMaxRemoveCountForAcquireNumber || IsMaxRemoveCountForItem);

    public bool TryToggle(PassiveSkillData skill) => IsEnabled(skill) && (ticked.Remove(skill) || ticked.Add(skill));
}
