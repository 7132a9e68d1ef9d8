namespace Korvane.Services.Battles;

/// <summary>A battle skill at the level at which somebody knows it.</summary>
public sealed record Song(long Id, int Level, int Cost, BattleSkillCategoryType Category)
{
    const double GainPerLevel = 0.08;

    internal SongKind Kind => BattleNumbers.Songs[Id];

    internal double Strength => 1 + GainPerLevel * (Level - 1);

    public static Song Of(BattleSkillLevelData level) =>
        new(level.BattleSkillId, level.ToLevel, level.MaxSp, level.BattleSkill!.CategoryType);

    public static Song AtFirstLevel(long id) => Of(MasterDataManager.Current.BattleSkillLevel.First(level => level.BattleSkillId == id));
}

/// <summary>What a song does. Power is a multiple of a blow; pierce, chance and heal are shares of 1.</summary>
sealed record SongKind(
    SongTarget Target, int Hits, double Power, double Pierce, int StateId, double Chance, double Heal, int Breath, bool Clears);

enum SongTarget { Opposite, Weakest, Random, Two, All, Neediest, Front }
