/*
 * Gathers one raid's state, with type and mode as plain integers. Nested records start as blank
 * instances, so a reader of a fresh object meets default values, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidInfo
{
    public GameEventAreaEventExtraInfo area_event = new();
    public GameEventChallengeCount challenge_count = new();
    public GameEventGuildEventExtraInfo guild_event = new();
    public bool is_force_badge;
    public GameEventPresentChance present_chance = new();
    public int purchased_challenge_count_by_coin;
    public GameEventRaidBossExtraInfo raid_boss = new();
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public int[] reset_hours = [];
}
