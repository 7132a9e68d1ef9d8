/*
 * Three kinds of rate increase, numbered 1 to 3 in order of declaration.
 */
namespace MasterData;

public enum MemoriaStageGainRateUpType { exp_up_rate = 1, money_up_rate, drop_up_rate }
