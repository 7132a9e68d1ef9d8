namespace MasterData;

public static class AddTypeExtensions
{
    /// <summary>An added amount of at most 1 is a fraction, and so shown as a ratio.</summary>
    public static AddType GetConvertedAddType(this AddType type, float value) => type == AddType.add && value <= 1 ? AddType.ratio : type;

    public static float GetConvertedValue(this AddType convertedType, float value) => convertedType == AddType.ratio ? value * 100 : value;

    public static string GetAddTypeLocalization(this AddType type, float value) => $"AddType.{type.GetConvertedAddType(value)}";

    // Seven digits hide the noise of the multiplication: 0.15 is shown as 15, not as 15.000001.
    public static string GetParameterText(this AddType type, float value) =>
        LocalizationText.Format(type.GetAddTypeLocalization(value), (decimal)type.GetConvertedAddType(value).GetConvertedValue(value));

    public static string ToParameterLocalizationKey(this AddType type, float value) => $"add_type_{type.GetConvertedAddType(value)}_format";

    public static int ToDisplayedValue(this AddType type, float value)
    {
        if (!Enum.IsDefined(type))
            Log.ErrorOnce($"不正なadd_type:{type}");
        else if (type == AddType.ratio || value <= 1)
            return (int)MathF.Round(value * 100);
        return (int)value;
    }
}
