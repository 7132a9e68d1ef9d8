/*
 * Animates the value of a row with one sequence: a pause, then counting, sliding and fading
 * together. Each accepted Setup kills the running sequence first, as both would write to the same
 * node, and then puts the row back into its starting state.
 */
using SkiaSharp;

namespace Pellox.Common;

/// <summary>A row of the parameter box: after a pause its value fades in, slides to its place and counts up.</summary>
public sealed class CommonParameterBoxContent : Component
{
    public Text titleText = null!;
    public Text valueText = null!;
    public int plusMoveOffset = -10;
    public int minusMoveOffset = 10;
    public float waitDuration = 0.5f;
    public float countDuration = 0.3f;
    public float moveDuration = 0.3f;
    public float fadeDuration = 0.15f;
    public Ease moveEase = Ease.InQuad;
    public Ease fadeEase = Ease.InQuad;

    Tweener? sequence;

    public void Setup(string title, object value, string valueLocalizationKey, SKColor valueColor, bool isPlus)
    {
        // Refused before anything is touched, so the row keeps its last content and animation.
        if (value is not (int or float))
        {
            Log.Error("CommonParameterBoxContentのvalueは「int」か「float」の対応となります。");
            return;
        }
        sequence?.Kill();
        var node = valueText.Node;
        var start = new Vector2(0, isPlus ? plusMoveOffset : minusMoveOffset);
        (titleText.Value, valueText.Color, node.Alpha, node.Rect.Offset) = (title, valueColor, 0, start);
        Count(0);
        sequence = new Sequence(this)
            .AppendInterval(waitDuration)
            .Append(Tweens.Progress(this, countDuration, Count).SetEase(Ease.Linear))
            .Join(node.ShiftTo(Vector2.Zero, moveDuration).SetEase(moveEase))
            .Join(node.FadeTo(1, fadeDuration).SetEase(fadeEase))
            .SetUnscaled();

        // An int is scaled as a double, since a float holds every whole number exactly only up to
        // 16777216, and is then cut: 7 at a share of 0.5 shows 3. The cast to object keeps it an
        // int; otherwise both branches would become float.
        void Count(float share) => valueText.Value = LocalizationText.Format(
            valueLocalizationKey, value is int whole ? (int)(whole * (double)share) : (object)((float)value * share));
    }

    protected override void OnDisabled() => sequence?.Kill();
}
