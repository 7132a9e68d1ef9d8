/*
 * Maps the payment kind of a pass to the item type it is paid with, and the pass type to its
 * notice text.
 */
namespace MasterData;

public static class StageUpPassPaymentTypeExtensions
{
    /// <summary>
    /// Matches by member and not by number, so the two enums may be numbered differently. An
    /// unlisted kind gives the item type numbered 0 and raises no error.
    /// </summary>
    public static ItemType ToItemType(this StageUpPassPaymentType type) => type switch
    {
        StageUpPassPaymentType.hime => ItemType.hime,
        StageUpPassPaymentType.oshi => ItemType.oshi,
        StageUpPassPaymentType.paid_hime => ItemType.paid_hime,
        _ => 0,
    };
}

public static class StageUpPassTypeExtensions
{
    /// <summary>
    /// A pass type without a text of its own is reported as a data fault, so a new StageUpPassType
    /// member needs an arm here.
    /// </summary>
    public static string ToNoticeMessage(this StageUpPassType type) => type switch
    {
        StageUpPassType.stage_up => LocalizationText.Get("StageUpPassCautionDialog-Message"),
        StageUpPassType.monthly => LocalizationText.Get("StageUpPassCautionDialog-Message-Monthly"),
        StageUpPassType.weekly => LocalizationText.Get("StageUpPassCautionDialog-Message-Weekly"),
        _ => DataFault.ReportText($"注意事項の本文対応していないStageUpPassType[{type}]です!!"),
    };
}
