/*
 * Holds the values and keywords of one effect and prepares its Treatment when that is asked for.
 * Setters raise Version and notify the renderer, but only on a real change. The next read of
 * Treatment sees the new version, disposes the old result and runs the effect function, which
 * reads the values back through the getters. Names become numbers shared by all materials, so
 * lookups go by integer.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// One of the <see cref="Effects"/> with its values. Graphics may share one. A destroyed material draws like none.
/// </summary>
public sealed class Material : IDestructible
{
    /// <summary>
    /// Numbers are given out in order of first use, from 0, and stay the same while the program
    /// runs.
    /// </summary>
    static readonly Dictionary<string, int> Ids = [];

    readonly Func<Material, Treatment?> effect;
    readonly Dictionary<int, Value> values = [];
    readonly HashSet<string> keywords = [];
    Treatment? treatment;
    /// <summary>
    /// Differs from the first Version, 0, so that the first read prepares the treatment.
    /// </summary>
    int preparedVersion = -1;

    public Material(string effectName) =>
        effect = Effects.Find(effectName) ?? throw new FormatException($"there is no effect {effectName}");

    public bool IsDestroyed { get; private set; }

    /// <summary>The value "_Color".</summary>
    public SKColorF Color { get => GetColor("_Color", new SKColorF(.5f, .5f, .5f)); set => SetColor("_Color", value); }

    internal int Version { get; private set; }

    /// <summary>Null while it changes nothing.</summary>
    internal Treatment? Treatment
    {
        get
        {
            if (preparedVersion == Version)
                return treatment;
            // Callers must not hold on to a treatment across a change, as it is disposed here. The
            // version is noted before the effect runs, so an effect that throws leaves null until
            // the next change.
            treatment?.Dispose();
            (preparedVersion, treatment) = (Version, null);
            return treatment = IsDestroyed ? null : effect(this);
        }
    }

    /// <summary>For layouts: <c>material=greyscale</c>.</summary>
    public static Material Parse(string effectName) => new(effectName);

    /// <summary>The number that stands for a value's name.</summary>
    public static int Id(string name) => Ids.TryGetValue(name, out var id) ? id : Ids[name] = Ids.Count;

    /// <summary>
    /// The matrix that lays an effect's picture over a rectangle: from the world to units of it, counted from its middle.
    /// </summary>
    public static Matrix3x2 MatrixOf(Rect rect)
    {
        var (bottomLeft, topLeft, topRight, bottomRight) = rect.Corners;
        // Sides and middle form the matrix from the rectangle's own units to the canvas, which is
        // then scaled to the world. Its inverse takes the middle to (0, 0) and the top right
        // corner to (.5, .5), the square that CoatEffects draws in.
        var (x, y, middle) = (bottomRight - bottomLeft, topLeft - bottomLeft, (bottomLeft + topRight) / 2);
        Matrix3x2.Invert(new Matrix3x2(x.X, x.Y, y.X, y.Y, middle.X, middle.Y) * Display.WorldPerUnit, out var inverse);
        return inverse;
    }

    /// <summary>
    /// The higher version makes the next read of Treatment free the old one and return null.
    /// Textures are not disposed, as others may use them.
    /// </summary>
    public void Destroy()
    {
        IsDestroyed = true;
        NoteChange();
    }

    public void SetFloat(MaterialKey key, float value) => Set(key, new(Numbers: new(value)));

    public void SetColor(MaterialKey key, SKColorF value) => Set(key, new(Numbers: new(value.Red, value.Green, value.Blue, value.Alpha)));

    public void SetTexture(MaterialKey key, SKImage? value) => Set(key, new(Texture: value));

    public void SetMatrix(MaterialKey key, Matrix3x2 value) => Set(key, new(Matrix: value));

    public float GetFloat(MaterialKey key, float unset = 0) => values.TryGetValue(key.Id, out var value) ? value.Numbers.X : unset;

    public SKColorF GetColor(MaterialKey key, SKColorF unset = default) =>
        values.TryGetValue(key.Id, out var value) && value.Numbers is var c ? new(c.X, c.Y, c.Z, c.W) : unset;

    /// <summary>
    /// A texture that has been disposed has a handle of 0 and counts as unset.
    /// </summary>
    public SKImage? GetTexture(MaterialKey key) => values.GetValueOrDefault(key.Id).Texture is { Handle: not 0 } texture ? texture : null;

    public Matrix3x2? GetMatrix(MaterialKey key) => values.TryGetValue(key.Id, out var value) ? value.Matrix : null;

    public bool HasKeyword(string keyword) => keywords.Contains(keyword);

    public void SetKeyword(string keyword, bool isOn)
    {
        if (isOn ? keywords.Add(keyword) : keywords.Remove(keyword))
            NoteChange();
    }

    void Set(MaterialKey key, Value value)
    {
        // Setting an equal value again keeps the prepared treatment and causes no redraw.
        if (values.TryGetValue(key.Id, out var old) && old == value)
            return;
        values[key.Id] = value;
        NoteChange();
    }

    void NoteChange()
    {
        Version++;
        Renderer.NoteChange();
    }

    /// <summary>
    /// One slot for any kind of value, so a key holds only what was set last: after SetFloat, its
    /// texture is null.
    /// </summary>
    readonly record struct Value(Vector4 Numbers = default, SKImage? Texture = null, Matrix3x2 Matrix = default);
}

/// <summary>A value of a material, by its name or by its <see cref="Material.Id"/>.</summary>
public readonly record struct MaterialKey(int Id)
{
    /// <summary>
    /// Looks the name up at each use; code that runs often can keep the Id and pass that.
    /// </summary>
    public static implicit operator MaterialKey(string name) => new(Material.Id(name));

    public static implicit operator MaterialKey(int id) => new(id);
}
