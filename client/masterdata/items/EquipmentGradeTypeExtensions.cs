namespace MasterData;

public static class EquipmentGradeTypeExtensions
{
    const string FormatKey = "EquipmentGradeTypeFormat";

    /// <summary>The two top grades are shown one name higher than their members say.</summary>
    public static string ToName(this EquipmentGradeType type) => type switch
    {
        >= EquipmentGradeType.d_grade and <= EquipmentGradeType.sr_grade => LocalizationText.GetByFormedKey(FormatKey, type),
        EquipmentGradeType.ssr_grade => LocalizationText.GetByFormedKey(FormatKey, "ur_grade"),
        EquipmentGradeType.ur_grade => LocalizationText.GetByFormedKey(FormatKey, "lr_grade"),
        _ => DataFault.ReportText($"{type}の名前への変換処理が未定義です"),
    };
}
