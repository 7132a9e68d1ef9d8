/*
 * Gives the localized name of a raid mode and reports a value that is neither of the two.
 */
namespace MasterData;

public static class RaidModeExtensions
{
    public static string ToName(this RaidMode mode) => mode switch
    {
        RaidMode.multi => LocalizationText.Get("Multi"),
        RaidMode.single => LocalizationText.Get("Solo"),
        _ => DataFault.ReportText($"RaidModeExtensions.ToNameで{mode}は未対応です。"),
    };
}
