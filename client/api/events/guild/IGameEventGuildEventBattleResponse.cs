/*
 * Gives the guild event's start and member battle replies one shared view of their extra values,
 * so code showing the result needn't know which side of the room the player was on. Both replies
 * map their own fields.
 */
namespace Korvane.Network.Apis;

public interface IGameEventGuildEventBattleResponse : IGameEventBattleResponse
{
    int HpMaxRate { get; }
    int DamageRate { get; }
    int EventPoint { get; }
}

public partial class GameEventGuildEventStartResponse : IGameEventGuildEventBattleResponse
{
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int EventPoint => event_point;
}

public partial class GameEventGuildEventMemberBattleResponse : IGameEventGuildEventBattleResponse
{
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int EventPoint => event_point;
}
