using Korvane.Services.Battles;

namespace Korvane.Services;

public sealed partial class Player
{
    const int FirstTroupeRoom = 100;
    const int FirstPropRoom = 300;

    public List<Performer> Troupe { get; init; } = [];
    public List<EquipmentEquipment> Props { get; init; } = [];
    public HashSet<int> LockedPropIds { get; init; } = [];
    public int AddedTroupeRoom { get; set; }
    public int AddedPropRoom { get; set; }

    /// <summary>Also of performers who have since left.</summary>
    public HashSet<int> OpenedAvatarIds { get; init; } = [];

    /// <summary>By number. A cast that was never edited has no entry.</summary>
    public Dictionary<int, Lineup> Lineups { get; init; } = [];

    /// <summary>The cast that each mode uses; the first, unless it says otherwise.</summary>
    public Dictionary<GameMode, int> Assignments { get; init; } = [];

    /// <summary>Without the patron's bonus, which the client adds itself.</summary>
    public int TroupeRoom => FirstTroupeRoom + AddedTroupeRoom;

    public bool IsTroupeFull => Troupe.Count >= TroupeRoom + VipBonusType.sub_unit_inventory_limit_up.TotalBonusValue(PatronLevel);
    public int PropRoom => FirstPropRoom + AddedPropRoom;
    public bool IsPropRoomFull => Props.Count(prop => prop.player_sub_unit_id == 0) >= PropRoom;
    public int LineupCount => RankBonusCount(PlayerRankBonusType.unlock_deck) + VipBonusType.max_deck_number.TotalBonusValue(PatronLevel);
    public int LineupSize => Cast.FrontSize + RankBonusCount(PlayerRankBonusType.increment_deck_member_count);
    public IEnumerable<int> MetUnitIds => OpenedAvatarIds.Select(id => Tables.SubUnitAvatar.Row(id).WearableSubUnitId).Distinct();

    public int LinkableCount
    {
        get
        {
            var billing = CommonSettingType.link_skill_condition_breakthrough_count.ToValue();
            var present = Troupe.Where(performer => performer.Billing >= billing).DistinctBy(performer => performer.UnitId).Count();
            return Math.Max(present, MostLinkable);
        }
    }

    /// <summary>That of the strongest cast.</summary>
    public int Presence => Lineups.Values.Max(PresenceOf);

    public Performer Performer(int id) =>
        Troupe.Find(performer => performer.Id == id) ?? throw new Refusal(ErrorCodes.PerformerGone, $"The troupe has no performer {id}.");

    public EquipmentEquipment Prop(int id) =>
        Props.Find(prop => prop.player_equipment_id == id) ?? throw new Refusal(ErrorCodes.PropGone, $"The player has no prop {id}.");

    public Performer Welcome(int unitId, DateTimeOffset now) => Welcome(Services.Performer.Newcomer(0, unitId, now), now);

    /// <summary>They get an id of this troupe.</summary>
    public Performer Welcome(Performer performer, DateTimeOffset now)
    {
        (performer.Id, performer.JoinedAt) = (NextId(), now);
        Troupe.Add(performer);
        OpenedAvatarIds.Add(performer.AvatarId);
        return performer;
    }

    public EquipmentEquipment Keep(EquipmentEquipment prop)
    {
        prop.player_equipment_id = NextId();
        Props.Add(prop);
        return prop;
    }

    public EquipmentEquipment[] WornBy(Performer performer) => [.. Props.Where(prop => prop.player_sub_unit_id == performer.Id)];

    public int PresenceOf(Performer performer) => Parameters.PresenceOf(performer, WornBy(performer));

    public int PresenceOf(Lineup lineup) => lineup.Places.Where(id => id != 0).Sum(id => PresenceOf(Performer(id)));

    /// <summary>That of the cast that plays in that mode.</summary>
    public int PresenceIn(GameMode mode) => PresenceOf(LineupFor(mode));

    public UnitPlayerSubUnit Describe(Performer performer) => Parameters.Of(performer, WornBy(performer),
    [
        .. Membership.KnackIds.Distinct().SelectMany(id => Tables.PassiveSkill.Row(id).PassiveSkillEffects),
        .. Friendship.EffectsFor(this, performer.Unit),
    ]);

    public UnitPlayerSubUnit[] Describe(Lineup lineup) => [.. lineup.Places.Where(id => id != 0).Select(id => Describe(Performer(id)))];

    /// <summary>The cast that plays in that mode. For a duel it may be one that the player has changed since.</summary>
    public Lineup LineupFor(GameMode mode) => DuelLineups.GetValueOrDefault(mode) ?? LineupAssignedTo(mode);

    public Lineup LineupAssignedTo(GameMode mode) => Lineups.GetValueOrDefault(Assignments.GetValueOrDefault(mode)) ?? Lineups[1];

    /// <summary>The player's side of a fight.</summary>
    public Cast CastFor(GameMode mode) => CastOf(LineupFor(mode));

    public Cast CastOf(Lineup lineup) => new Cast([.. Describe(lineup).Select(unit => Fighter.Of(unit, Id, Name))], Rank)
        .WithChorus(lineup.LinkedIds.Select(id => Performer(id).Avatar));
}

/// <summary>A numbered cast: performers by their place, 0 for an empty one.</summary>
public sealed class Lineup
{
    public string Name { get; set; } = "";
    public int[] Places { get; init; } = new int[2 * Cast.FrontSize];
    public int[] LinkedIds { get; set; } = [];

    public IEnumerable<int> MemberIds => Places.Where(id => id != 0).Concat(LinkedIds);
    public bool IsEmpty => Places.All(id => id == 0);

    public Lineup Copy() => new() { Name = Name, Places = [.. Places], LinkedIds = [.. LinkedIds] };

    /// <summary>Takes these out, and lets the others move up.</summary>
    public void Remove(params int[] ids)
    {
        int[] staying = [.. Places.Where(id => id != 0 && !ids.Contains(id))];
        Array.Clear(Places);
        staying.CopyTo(Places);
        LinkedIds = [.. LinkedIds.Except(ids)];
    }

    public static Lineup Blank(int number, LanguageType language) =>
        new() { Name = new Words($"Cast {number}", $"配役{number}").In(language) };
}
