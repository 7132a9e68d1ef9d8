using System.Globalization;
using System.Reflection;
using SkiaSharp;

namespace Korvane.Engine.Compiling;

/// <summary>Turns written values into those of a member's type. Any type can take part with <c>static T Parse(string)</c>.</summary>
sealed class ValueReader(Mistakes mistakes, IReadOnlySet<string>? textKeys)
{
    const string Nothing = "none";

    static readonly Dictionary<Type, Func<Value, object>> Readers = new()
    {
        [typeof(string)] = value => value.Text,
        [typeof(bool)] = value => value.Text switch
        {
            "yes" or "true" => true,
            "no" or "false" => false,
            _ => throw new FormatException("yes or no is wanted"),
        },
        [typeof(Phrase)] = value => value.Form switch
        {
            Form.Key => new Phrase(value.Text),
            Form.Quoted => new Phrase(null, value.Text),
            _ => throw new FormatException("a text is @key or \"sample\""),
        },
        [typeof(Vector2)] = value => new Vector2(Numbers(value, 2)),
        [typeof(Vector3)] = value => new Vector3(Numbers(value, 3)),
        [typeof(Vector4)] = value => new Vector4(Numbers(value, 4)),
        [typeof(Edges)] = value => Numbers(value) switch
        {
            [var all] => new Edges(all),
            [var across, var down] => new Edges(across, down),
            [var left, var top, var right, var bottom] => new Edges(left, top, right, bottom),
            _ => throw new FormatException("edges are one number, or across,down, or left,top,right,bottom"),
        },
        [typeof(SKColor)] = value => Colour(value),
        [typeof(SKColorF)] = value => (SKColorF)Colour(value),
    };

    /// <summary>
    /// Mirrors the branches of Convert, plus assets: a new branch there needs its test here.
    /// </summary>
    public static bool CanRead(Type type) =>
        Readers.ContainsKey(type) || type.IsEnum || type.IsPrimitive || AssetFormats.IsAsset(type) || ParseOf(type) is not null;

    public static bool NamesAsset(Member member, string name) =>
        member.Folder is { } folder && BuiltIn.Store.Resolve($"{folder}/{name}", member.Single) is not null;

    public static void CheckKey(Value key, IReadOnlySet<string>? textKeys, Mistakes mistakes)
    {
        // Without a set of keys this compares null with false, which does not hold, so nothing is
        // reported.
        if (textKeys?.Contains(key.Text) == false)
            mistakes.Add(key.Place, $"no text {key.Text}{Mistakes.Meant(key.Text, textKeys)}");
    }

    public Setting Read(Member member, Value value) => Read(member.Type, member.Name, value, member.Folder);

    public Setting Read(Type type, string name, Value value, string? folder = null)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // The word none clears a member, but an enum may have a choice of that name, a string
        // takes it as text, and a list becomes empty in Split instead of null.
        if (value is { Form: Form.Plain, Text: Nothing } && !type.IsEnum && type != typeof(string) && Member.ItemOf(type) is null)
            return new Constant(null);
        if (Member.ItemOf(type) is { } item)
            return new Items(type, [.. Split(value, item).Select(piece => Read(item, name, piece, folder))]);
        if (value.Form == Form.Key)
            CheckKey(value, textKeys, mistakes);
        try
        {
            return AssetFormats.IsAsset(type) ? Asset(type, value, folder) : new Constant(Convert(type, value));
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or InvalidDataException or LayoutException)
        {
            // Overflow comes from narrowing, as with 300 for a byte. The null Constant lets the
            // caller go on with the next value.
            mistakes.Add(value.Place, $"{name}={value.Text}: {exception.Message}");
            return new Constant(null);
        }
    }

    // Semicolons part the items of a list where these have commas of their own: points=0,0;8,4.
    static IEnumerable<Value> Split(Value list, Type item)
    {
        var hasCommas = !(item.IsPrimitive || item.IsEnum || item == typeof(string) || item == typeof(Phrase) || item == typeof(SKColor)
            || AssetFormats.IsAsset(item));
        return list switch
        {
            { Form: Form.Quoted } => [list],
            { Form: Form.Plain, Text: Nothing } => [],
            _ => ((list.Form == Form.Key ? "@" : "") + list.Text).Split(hasCommas ? ';' : ',').Select(piece => Value.Of(piece, list.Place)),
        };
    }

    static object Convert(Type type, Value value)
    {
        if (type.IsEnum)
            return Enum.TryParse(type, value.Text, ignoreCase: true, out var choice) ? choice : throw NoSuchChoice(type, value.Text);
        // Enums, strings and bools take the word as written; for other types it may name a
        // constant. In pad,8 the pieces are looked up one by one in Number.
        if (type != typeof(string) && type != typeof(bool))
            value = Resolve(value);
        if (Readers.TryGetValue(type, out var read))
            return read(value);
        if (type.IsPrimitive)
            return System.Convert.ChangeType(type == typeof(float) || type == typeof(double) ? Number(value) : Whole(value), type);
        // DoNotWrapExceptions lets a FormatException from Parse reach the catch in Read as itself.
        // A type without Parse and a Parse that returns null end in the same message.
        return ParseOf(type)?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [value.Text], null)
            ?? throw new FormatException($"a {type.Name} cannot be written as a word; records stand on lines with -");
    }

    static FormatException NoSuchChoice(Type type, string text) =>
        new($"no such {type.Name}{Mistakes.MeantOrAll(text, Enum.GetNames(type).Select(Member.LowerInitial))}");

    static MethodInfo? ParseOf(Type type) => type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string)]);

    /// <summary>
    /// Takes one step: the constant's own value is not looked up in turn. The result carries the
    /// place where the constant is written, which Colour relies on.
    /// </summary>
    static Value Resolve(Value value) => (value.Form == Form.Plain ? value.Place.File.FindConstant(value.Text) : null) ?? value;

    static object Whole(Value value) => long.TryParse(value.Text, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new FormatException("a whole number is wanted");

    static double Number(Value value) =>
        double.TryParse(Resolve(value).Text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException("a number is wanted");

    static float[] Numbers(Value value) => Array.ConvertAll(value.Text.Split(','), piece => (float)Number(value with { Text = piece }));

    static float[] Numbers(Value value, int count)
    {
        // A single number fills all the parts: 4 for a Vector3 gives 4,4,4, while 4,5 is refused.
        var numbers = Numbers(value);
        return numbers.Length == count ? numbers
            : numbers is [var all] ? [.. Enumerable.Repeat(all, count)]
            : throw new FormatException($"one number or {count} are wanted, with commas between");
    }

    /// <summary>A name of the theme, perhaps with an opacity (<c>ink/.5</c>). Only the theme writes #RRGGBB or #RRGGBBAA.</summary>
    static SKColor Colour(Value value)
    {
        if (value.Text.Split('/') is [var name, var opacity])
        {
            // The opacity replaces the alpha of the named colour and does not multiply it: ink/.5
            // gives 127.5, rounded to 128.
            var share = Math.Clamp(Number(value with { Text = opacity }), 0, 1);
            return Colour(value with { Text = name }).WithAlpha((byte)Math.Round(255 * share));
        }

        var written = Resolve(value);
        var names = value.Place.File.Visible.SelectMany(file => file.Constants).Where(constant => constant.Value.Text.StartsWith('#'));
        if (written.Text is not ['#', .. { Length: 6 or 8 } digits] || !uint.TryParse(digits, NumberStyles.HexNumber, null, out var bits))
            throw new FormatException($"no such colour{Mistakes.MeantOrAll(value.Text, names.Select(constant => constant.Key))}");
        // Resolve gives a named colour the place of its constant, so this tests the file that
        // writes the digits, not the one that uses the name.
        if (!written.Place.File.IsTheme)
            throw new FormatException("colours have names, and only the theme gives them");
        // SKColor wants alpha in the top byte. Six digits get FF there; eight have it last, so
        // 11223380 is rotated to 80112233.
        return digits.Length == 6 ? new SKColor(0xFF000000 | bits) : new SKColor(uint.RotateRight(bits, 8));
    }

    /// <summary>A layout of the same file, a short name in the member's folder, or a path.</summary>
    Setting Asset(Type type, Value value, string? folder)
    {
        var file = value.Place.File;
        // In the folder icons, plus becomes icons/plus, while a name with a slash stays as it is.
        // Layouts of the same file go first, but just for members without a folder.
        var path = folder is null || value.Text.Contains('/') ? value.Text : $"{folder}/{value.Text}";
        var asset = folder is null && file.Entries.ContainsKey(path) ? file.Open(path) : file.Load(path, type);
        if (!type.IsInstanceOfType(asset))
        {
            // The last slash stays in the directory. A path without one gives an empty directory,
            // as -1 + 1 is 0.
            var directory = path[..(path.LastIndexOf('/') + 1)];
            var known = Assets.Stores.SelectMany(store => store.PathsIn(directory)).Select(other => other[directory.Length..]);
            var meant = Mistakes.Meant(path[directory.Length..].ToLowerInvariant(), known);
            throw new FormatException($"no {(file.IsBuiltIn ? "built-in " : "")}{type.Name} of that name{meant}");
        }
        // When text keys are given, the asset is loaded but not decoded. A DataAsset hands over
        // its recipe, not itself, so instances make records of their own.
        var isOnlyChecked = textKeys is not null;
        return asset is DataAsset data ? data.Recipe! : new Constant(isOnlyChecked ? asset : AssetStore.Decoded(asset));
    }
}
