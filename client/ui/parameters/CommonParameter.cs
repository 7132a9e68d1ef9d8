/*
 * Fills a line from a Parameter, which carries either a value, perhaps with a localization key, or
 * a ready text that takes its place. Setup also brings back a line that Hide has taken away.
 * Colours can be changed for a while and reset, because the first ChangeTextColor keeps those the
 * line had.
 */
using SkiaSharp;

namespace Pellox.Common;

/// <summary>A line with a title, a value and perhaps a tag.</summary>
public sealed class CommonParameter : Component
{
    public Text titleText = null!;
    public Text valueText = null!;
    public Node? tagObject;
    public Text? tagLocalizationText;

    (SKColor Title, SKColor Value)? ownColors;

    public void Setup(float value) => Setup(new Parameter("", value));

    public void Setup(Parameter parameter)
    {
        if (!string.IsNullOrEmpty(parameter.Title))
            titleText.Value = parameter.Title;
        if (string.IsNullOrEmpty(parameter.CustomText))
        {
            if (!string.IsNullOrEmpty(parameter.ValueLocalizationKey))
                valueText.SetLocalizationKey(parameter.ValueLocalizationKey);
            // A float would print only seven digits of a large whole number.
            valueText.Set(float.IsInteger(parameter.Value) ? (long)parameter.Value : (object)parameter.Value);
        }
        else
            valueText.Value = parameter.CustomText;
        tagObject?.SetActive(parameter.IsActiveTag);
        if (parameter.IsActiveTag)
            tagLocalizationText?.Set(parameter.TagText);
        Node.SetActive(true);
    }

    public void Hide() => Node.SetActive(false);

    /// <summary>
    /// Does not note the colours before it; called ahead of the first ChangeTextColor, its colour
    /// counts as the line's own.
    /// </summary>
    public void ChangeValueColorWithFont(SKColor color, Face font) => (valueText.Color, valueText.Face) = (color, font);

    public void ChangeTextColor(SKColor color)
    {
        // Only the first call stores them. Otherwise red and then blue would make red the colour
        // to go back to.
        ownColors ??= (titleText.Color, valueText.Color);
        titleText.Color = valueText.Color = color;
    }

    public void ResetTextColor()
    {
        if (ownColors is { } own)
            (titleText.Color, valueText.Color) = own;
    }

    /// <summary>An empty title or key leaves what the line has.</summary>
    public sealed class Parameter(
        string title, float value, string valueLocalizationKey = "", bool isActiveTag = false, string tagText = "")
    {
        public Parameter(string customText) : this("", customText) { }

        /// <summary>
        /// The value is 0 and stays unseen, unless customText is empty: then Setup shows 0.
        /// </summary>
        public Parameter(string title, string customText) : this(title, 0) => CustomText = customText;

        public string Title { get; set; } = title;
        public float Value { get; set; } = value;
        public string ValueLocalizationKey { get; set; } = valueLocalizationKey;

        /// <summary>Shown in place of the value.</summary>
        public string CustomText { get; set; } = "";

        /// <summary>
        /// A tag without text starts hidden. The check is made once, here, so setting TagText later
        /// does not switch it on.
        /// </summary>
        public bool IsActiveTag { get; set; } = isActiveTag && tagText is not "";
        public string TagText { get; set; } = tagText;
    }
}
