/*
 * Counts from 1, so an unset pvp_ranking_type of 0 matches no member.
 */
namespace Korvane.Network.Apis;

public enum PvpRankingType { ranked = 1, unranked, unparticipated }
