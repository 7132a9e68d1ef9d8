/*
 * Lets a solo battle go through the same member interface as a room, with the player always ready
 * and always the owner. SoloMember reads the profile from the player entity on each access, so it
 * follows changes there, while the subclasses supply the deck and its total power.
 * GameEventSoloMyself looks up its deck on first use; ElementalEventSoloMyself converts the one it
 * is given when it is constructed.
 */
namespace Korvane.Network.Apis;

/// <summary>The player as the only member of a battle fought alone.</summary>
public abstract class SoloMember : IGameEventRoomMember
{
    public abstract GameEventPlayerDeck Deck { get; }
    public abstract long TotalPower { get; }
    public bool IsReady => true;
    public bool IsOwner => true;
    public int WorldId => Player.world_id;
    public string PlayerId => PlayerEntity.PlayerId;
    public string PlayerName => Player.name;
    public string Description => Player.description;
    public int Rank => Player.rank;
    public DateTimeOffset LastLoginAt => Player.LastLoggedinAt;
    public int ThumbnailId => Player.profile_icon_id;
    public int ThumbnailFrameId => Player.profile_icon_frame_id;
    public int EmblemId => Player.emblem_id;

    static PlayerPlayer Player => EntityRepository.Get<PlayerEntity>().Player;
}

/// <summary>With the deck that is assigned to events.</summary>
public sealed class GameEventSoloMyself : SoloMember
{
    /// <summary>
    /// A deck once found is kept for the life of this object. While the result is null, each read
    /// repeats the lookup and the report.
    /// </summary>
    public Deck? GameEventDeck =>
        field ??= EntityRepository.Get<DeckEntity>()?.GetDeck(GameMode.raid) ?? DataFault.Report<Deck>("GameMode.raidのデッキが取得できませんでした。");

    /// <summary>
    /// The unit list is built on the first read and kept, whereas TotalPower asks the deck again
    /// each time.
    /// </summary>
    public override GameEventPlayerDeck Deck => field ??= ToPlayerDeck(GameEventDeck);
    public override long TotalPower => GameEventDeck?.TotalBattlePoint ?? 0;

    /// <summary>
    /// A null deck gives an empty unit list, which matches the total power of 0.
    /// </summary>
    public static GameEventPlayerDeck ToPlayerDeck(Deck? deck) =>
        new() { units = [.. (deck?.SubUnitSlots ?? []).Select(unit => new GameEventPlayerDeckUnit(unit))] };
}

/// <summary>With an elemental deck as it is now; later edits are not followed.</summary>
public sealed class ElementalEventSoloMyself(GameEventElementalEventPlayerDeck deck) : SoloMember
{
    public override GameEventPlayerDeck Deck { get; } = ToPlayerDeck(deck);
    public override long TotalPower { get; } = deck.TotalBattlePoint;

    public static GameEventPlayerDeck ToPlayerDeck(GameEventElementalEventPlayerDeck deck)
    {
        // OfType drops the nulls that empty slots yield, so the units close up: slots A, empty, B
        // give two units, and B has index 1, not 2.
        var units = deck.player_deck_units.Select(slot => slot.PlayerUnit?.Character).OfType<UnitCharacter>();
        return new() { units = [.. units.Select(unit => new GameEventPlayerDeckUnit(unit.avatar_id, unit.unit_id))] };
    }
}
