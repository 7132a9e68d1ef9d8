namespace Korvane.Town.Breed;

public static class BreedPassiveSkillUtility
{
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>The chance that a breeding teaches a passive skill, in percent and cut off after two decimals.</summary>
    public static float CalculateAcquireProbability(int acquiredNumberOfPassiveSkillByBreed)
    {
        var forgetting = Tables.BreedForgettingPassiveSkill.AllWith(row => row.AcquiredNumberByBreed, acquiredNumberOfPassiveSkillByBreed);
        var increases = Tables.BreedIncreasePassiveSkill.AllWith(row => row.AcquiredNumberByBreed, acquiredNumberOfPassiveSkillByBreed);
        decimal forgetTotal = forgetting.Sum(row => row.Weight), increaseTotal = increases.Sum(row => row.Weight);
        if (forgetTotal == 0 || increaseTotal == 0)
            return 0;
        var shares =
            from forget in forgetting
            from increase in increases
            where increase.IncreasePassiveSkillNumber >= 1
            select forget.Weight / forgetTotal * (increase.Weight / increaseTotal);
        return (float)Math.Floor(shares.Sum() * 10000) / 100;
    }

    /// <summary>The chance, from 0 to 1, that a skill rises a level through a partner who has it too.</summary>
    public static float UpgradeProbability(int baseLevel, int consumedLevel) => Tables.PassiveSkillLevelUpProbability
        .FirstWith(row => (row.BaseLevel, row.ConsumedLevel), (baseLevel, consumedLevel))?.Probability ?? 0;

    public static bool CanUpgrade(int baseLevel, int consumedLevel) => UpgradeProbability(baseLevel, consumedLevel) > 0;

    /// <summary>The row of that level in the same line of skills, if there is one.</summary>
    public static PassiveSkillGroupLevelData? AtLevel(this PassiveSkillGroupLevelData any, int level) =>
        any.PassiveSkillGroup?.PassiveSkillGroupLevels.FirstWith(row => row.Level, level);

    extension(PassiveSkillData skill)
    {
        /// <summary>Its line of skills; 0 if it has no levels.</summary>
        public int GroupId => skill.PassiveSkillGroupLevel?.PassiveSkillGroupId ?? 0;

        public bool IsRare => !skill.IsNonLevelPassiveSkill && skill.PassiveSkillGroupLevel?.PassiveSkillGroup is { RareFlag: true };
    }
}
