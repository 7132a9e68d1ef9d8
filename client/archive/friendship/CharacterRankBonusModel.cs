namespace Korvane.Town.Archive;

/// <summary>What Friendships give to one weapon type, or to one unit: what is in force, and the most there could be.</summary>
public sealed class CharacterRankBonusModel
{
    readonly Dictionary<UnitParameterType, (int Value, int Max)> sums = [];

    CharacterRankBonusModel(SkillTarget target, int targetId, Func<int, ArchiveCharacterRank?> ranksOf)
    {
        foreach (var skill in MasterDataManager.Current.CharacterRankSkill.Where(skill => skill.IsValid))
        {
            foreach (var effect in skill.SkillEffect?.PassiveSkill?.PassiveSkillEffects ?? [])
            {
                if (effect.Target == target && effect.TargetId == targetId)
                    AddParameter(effect, IsActive(skill.Condition1) || IsActive(skill.Condition2));
            }
        }

        bool IsActive(CharacterRankConditionData? step) => step is { IsValid: true } && ranksOf(step.CharacterId)?.IsActive(step) == true;
    }

    public WeaponType WeaponType { get; private init; }

    /// <summary>None in the row of a weapon type.</summary>
    public SubUnitData? SubUnit { get; private init; }

    public (int Value, int Max) this[UnitParameterType type] => sums.GetValueOrDefault(type);

    /// <param name="ranksOf">Finds the ranks of a character, which may be another player's.</param>
    public static CharacterRankBonusModel Of(WeaponType weapon, Func<int, ArchiveCharacterRank?> ranksOf) =>
        new(SkillTarget.weapon_type, (int)weapon, ranksOf) { WeaponType = weapon };

    public static CharacterRankBonusModel Of(SubUnitData unit, Func<int, ArchiveCharacterRank?> ranksOf) =>
        new(SkillTarget.character, unit.CharacterId, ranksOf) { SubUnit = unit };

    void AddParameter(PassiveSkillEffectData effect, bool isActive)
    {
        if (effect.GetUnitParameterType() is not { } type)
            return;
        var (amount, sum) = (effect.GetParameterValue(), this[type]);
        sums[type] = (sum.Value + (isActive ? amount : 0), sum.Max + amount);
    }
}
