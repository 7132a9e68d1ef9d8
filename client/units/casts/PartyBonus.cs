using Korvane.Town.Guild.GuildRaid;

namespace Korvane.Town.Member.PartySelect;

/// <summary>Who gets the bonus of the event or contest from which a cast is being chosen.</summary>
public sealed class PartyBonus(PartyBonusProperties source, bool isEnabled)
{
    static PvpExEntity? Cup => EntityRepository.GetOrNull<PvpExEntity>();

    GameEventAvatarBonusModel Event => EntityRepository.Get<GameEventEntity>().GetAvatarBonusModel(source.RaidType, source.RaidId);

    HashSet<int> BonusAvatarIds => field ??= source.GameMode switch
    {
        GameMode.raid => [.. Event.ValidMemoriaBonusAvatarIds],
        GameMode.pvp_ex_attack or GameMode.pvp_ex_defense => [.. Cup?.PointBonusUnits.Select(unit => unit.SubUnitAvatar.Id) ?? []],
        _ => [],
    };

    /// <summary>Cuts off the fraction, but not the error by which 0.53 is a little less in binary.</summary>
    public static float WholePercentage(float percentage) => MathF.Truncate(MathF.Round(percentage, 3));

    /// <summary>Of several copies of one performer only one gets it: the finest costume, then the strongest, then the latest.</summary>
    public static IEnumerable<TeamUnit> GetBonusApplyUnitsInDeck(BaseDeck deck, IReadOnlySet<int> bonusAvatarIds) => deck.SubUnits
        .Where(unit => bonusAvatarIds.Contains(unit.AvatarId))
        .GroupBy(unit => unit.SubUnit)
        .Select(copies => copies.MaxBy(unit => (unit.SubUnitAvatar?.Index, unit.TotalBattlePoint, unit.PlayerUnit?.Character.InsertedAt))!);

    public bool IsBonus(IPlayerUnit unit) => isEnabled && (source.GameMode == GameMode.guild_raid
        ? unit.Character.SubUnit is { } kind && GuildRaidUtility.IsBonusUnit(kind.WeaponType, kind.ElementType)
        : BonusAvatarIds.Contains(unit.Character.avatar_id));

    public float GetBonusPercentage(IPlayerUnit unit) =>
        isEnabled && source.GameMode == GameMode.guild_raid && unit.Character.SubUnit is { } kind
        ? GuildRaidUtility.GetBonusRate(kind.WeaponType, kind.ElementType) * 100
        : 0;

    /// <summary>What a place of the deck shows. In the guild's raid only the front gets anything.</summary>
    public (bool IsMarked, float Percentage) MarkOf(DeckSlot slot, BaseDeck deck)
    {
        if (slot.PlayerUnit is not { } unit || !IsBonus(unit))
            return default;
        return source.GameMode == GameMode.guild_raid
            ? (slot.DeckUnit.TeamType == TeamType.Front, WholePercentage(GetBonusPercentage(unit)))
            : (GetBonusApplyUnitsInDeck(deck, BonusAvatarIds).Any(applied => applied.PlayerSubUnitId == unit.UniqueUnitId), 0);
    }

    /// <summary>Whether other performers of the troupe would earn more in that mode.</summary>
    public bool CouldBeLarger(GameMode gameMode, Deck deck) => gameMode switch
    {
        GameMode.raid => source.GameMode == GameMode.raid && Event.IsBadge(deck),
        GameMode.pvp_ex_attack or GameMode.pvp_ex_defense => Cup?.IsBadge(deck) ?? false,
        _ => false,
    };
}
