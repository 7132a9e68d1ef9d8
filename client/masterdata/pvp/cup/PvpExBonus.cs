namespace MasterData;

static class PvpExBonus
{
    /// <summary>A multiplier as the percentage it adds, cut to two decimals. The decimal step absorbs the error of the float.</summary>
    public static float ToPercentage(float multiplier) => (float)decimal.Floor((decimal)(multiplier * 10000)) / 100 - 100;
}
