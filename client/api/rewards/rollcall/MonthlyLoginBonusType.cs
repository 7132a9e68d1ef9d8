/*
 * Bonus kinds cast from integer fields; 0 matches neither.
 */
namespace Korvane.Network.Apis;

public enum MonthlyLoginBonusType { normal = 1, still }
