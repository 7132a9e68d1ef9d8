/*
 * Records a quest's clear flag, battle score and recommended deck battle point.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventQuest
{
    public int battle_score;
    public bool is_clear;
    public int quest_id;
    public int recommended_deck_total_battle_point;
}
