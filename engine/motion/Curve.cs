using System.Globalization;

namespace Korvane.Engine;

/// <summary>A value over time, through keys. Before the first key and after the last it holds their values.</summary>
public sealed class Curve
{
    readonly Key[] keys;

    public Curve(params IEnumerable<Key> keys)
    {
        this.keys = [.. keys.OrderBy(key => key.Time)];
        ArgumentOutOfRangeException.ThrowIfZero(this.keys.Length, nameof(keys));
    }

    /// <param name="In">The slope on arriving; without one the curve runs straight to this key.</param>
    /// <param name="Out">The slope on leaving; without one it runs straight to the next.</param>
    public readonly record struct Key(float Time, float Value, float? In = null, float? Out = null);

    /// <summary>Keys between semicolons, each <c>time,value</c> with perhaps one slope or two: <c>0,0;.6,1.1,0;1,1,0</c>.</summary>
    public static Curve Parse(string text) => new(text.Split(';').Select(key =>
        Array.ConvertAll(key.Split(','), number => float.Parse(number, CultureInfo.InvariantCulture)) switch
        {
            [var time, var value] => new Key(time, value),
            [var time, var value, var slope] => new Key(time, value, slope, slope),
            [var time, var value, var arriving, var leaving] => new Key(time, value, arriving, leaving),
            _ => throw new FormatException("a curve is time,value;time,value …, each key with up to two slopes"),
        }));

    public float Evaluate(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[Math.Max(next - 1, 0)].Value;

        var (from, to) = (keys[next - 1], keys[next]);
        var (span, rise) = (to.Time - from.Time, to.Value - from.Value);
        var (leaving, arriving) = (from.Out * span ?? rise, to.In * span ?? rise);
        var share = (time - from.Time) / span;
        return from.Value + share * (leaving + share * (3 * rise - 2 * leaving - arriving + share * (leaving + arriving - 2 * rise)));
    }
}
