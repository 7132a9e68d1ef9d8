namespace Korvane.Engine.Compiling;

/// <summary>One line of a layout, with those indented below it.</summary>
sealed class Line(Mark mark, Place place)
{
    public Mark Mark { get; set; } = mark;
    public Place Place => place;

    /// <summary>What it is; after <c>.</c> the part, after <c>when</c> the state.</summary>
    public string Type { get; set; } = "";

    public List<Label> Names { get; } = [];
    public List<Word> Words { get; } = [];
    public List<Line> Lines { get; } = [];

    public IEnumerable<Value> AllValues => Words.Select(word => word.Value).Concat(Lines.SelectMany(line => line.AllValues));
}

enum Mark { Object, Also, Record, Part, When, Slot }

/// <summary>A name before a colon. A free one (<c>*arrow:</c>) is looked up by code, and no field asks for it.</summary>
readonly record struct Label(string Text, bool IsFree);

/// <summary><c>gap=8</c> has a key, <c>hidden</c> has none.</summary>
readonly record struct Word(string? Key, Value Value);

sealed record Value(string Text, Form Form, Place Place)
{
    public bool IsPhrase => Form is Form.Key or Form.Quoted;

    public static Value Of(string written, Place place) => written switch
    {
        ['@', _, ..] => new Value(written[1..], Form.Key, place),
        ['{', .., '}'] => new Value(written[1..^1], Form.Parameter, place),
        _ => new Value(written, Form.Plain, place),
    };
}

enum Form { Plain, Quoted, Key, Parameter }

readonly record struct Place(LayoutFile File, int Row, int Column);

/// <summary><c>Tile(text! icon) = Paper 118x84</c>: a line with parameters, used by its name.</summary>
sealed record Definition(string Name, Dictionary<string, Value?> Parameters, List<string> Needed, Line Line);
