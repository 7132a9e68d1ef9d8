/*
 * Numbers the server's phases with gaps between blocks. From declare_war on, a phase's processing
 * state comes directly before it, as 51 and 52 for conquer.
 */
namespace MasterData;

public enum GvgServerInternalStatus
{
    initializing = 0,
    pre_terminating = 6,
    terminating = 7,
    terminated = 8,
    weekly_processing = 11,
    daily_processing = 12,
    pre_matching = 21,
    pre_declare_war_processing = 22,
    pre_declare_war = 23,
    declare_war_processing = 31,
    declare_war = 32,
    pre_conquer_processing = 41,
    pre_conquer = 42,
    conquer_processing = 51,
    conquer = 52,
    post_conquer_processing = 61,
    post_conquer = 62,
}
