namespace Korvane.Services.Battles;

/// <summary>What a battle state does. Its entity in the game data has the same id.</summary>
sealed record StateKind(int Id, StateFamily Family, double Value, int Turns)
{
    public bool IsBad => MasterDataManager.Current.BattleUnitState.FirstOrDefault(Id)?.Category == BattleUnitStateCategoryType.debuff;

    public bool IsEndless => Turns == 0;
}

enum StateFamily { Attack, Guard, BladeGuard, SongGuard, Aim, Dodge, BigHit, Frozen, Mum, Sting, Encore }
