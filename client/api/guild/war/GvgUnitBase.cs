namespace Korvane.Network.Apis;

public abstract class GvgUnitBase
{
    public abstract bool IsAlive { get; }
    public abstract int AvatarId { get; }
    public abstract int TotalBattlePoint { get; }
    public SubUnitAvatarData? Avatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(AvatarId);
    public int CharacterId => Avatar?.Character?.Id ?? 0;

    /// <summary>This week of the season favours its character.</summary>
    public bool IsBonus =>
        EntityRepository.Get<GvgEntity>() is { CurrentSeason: { } season } war && MasterDataManager.Current.GvgCharacterBonus.Any(row =>
        row.SeasonId == season.id && row.WeekNumber == war.CurrentWeekNumber && row.CharacterId == CharacterId);
}
