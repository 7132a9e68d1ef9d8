/*
 * Writes a period as one line, or hides itself when a date is missing. Every Setup overload ends
 * in Show, which decides on visibility and formats the dates with the given key.
 */
namespace Pellox.Common;

/// <summary>Until when, or from when to when, something is on offer.</summary>
public sealed class CommonSalesPeriod : Component
{
    public Text periodTitleText = null!;
    public Text periodText = null!;
    public string endAtOnlyLocalizationKey = "period.until";
    public string startAtAndEndAtLocalizationKey = "period.between";

    /// <param name="isAutoHide">Hides the line if the end is not set.</param>
    public void Setup(DateTimeOffset endAt, bool isAutoHide = true) => Setup(endAtOnlyLocalizationKey, endAt, isAutoHide);

    /// <summary>
    /// With isAutoHide false the line is shown even if the end is not set.
    /// </summary>
    public void Setup(string valueLocalizationKey, DateTimeOffset endAt, bool isAutoHide = true) =>
        Show(!isAutoHide || !endAt.IsDefault(), valueLocalizationKey, endAt);

    /// <summary>
    /// The title is set first and in any case, even if the line is then hidden.
    /// </summary>
    public void Setup(string titleLocalizationKey, string valueLocalizationKey, DateTimeOffset endAt, bool isAutoHide = true)
    {
        periodTitleText.SetLocalizationKey(titleLocalizationKey);
        Setup(valueLocalizationKey, endAt, isAutoHide);
    }

    /// <summary>
    /// Both dates are needed here, and there is no way to switch the hiding off.
    /// </summary>
    public void Setup(DateTimeOffset startAt, DateTimeOffset endAt) =>
        Show(!startAt.IsDefault() && !endAt.IsDefault(), startAtAndEndAtLocalizationKey, startAt, endAt);

    public void Hide() => Node.SetActive(false);

    /// <summary>
    /// A hidden line is not formatted and keeps its old text.
    /// </summary>
    void Show(bool isShown, string key, params ReadOnlySpan<object?> dates)
    {
        Node.SetActive(isShown);
        if (isShown)
            periodText.Value = LocalizationText.Format(key, dates);
    }
}
