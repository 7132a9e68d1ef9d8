using Korvane.Engine;
using Korvane.Studio;

namespace Korvane.Content;

/// <summary>
/// One cue that the studio records when it is missing. Each is a piece of work by itself, whoever asks for it, and is cached by itself, so
/// a change makes only its own anew.
/// </summary>
sealed class Take
{
    const string Studio = "content/studio/";

    readonly Lazy<Task<Recording>> recording;

    Take(string name, Func<Recording> record, string[] studioFolders, string source)
    {
        var code = Sources.Hash(studioFolders.Concat(["signal", "mixing", "checks"]).Select(folder => Studio + folder));
        var product = Product.Cached(() => record().ToBytes(), code, source);
        (Name, Key, recording) = (name, product.Key, new(() => Task.Run(() => Make(name, product))));
    }

    public string Name { get; }
    public string Key { get; }

    /// <inheritdoc cref="CueSource.Bank"/>
    public string Bank { get; private init; } = CueSheetFile.InSheet;

    public Recording Recording => recording.Value.GetAwaiter().GetResult();
    public CueSource Cue => new(Name, Recording.Frames, Recording.LoopStart, Recording.Ogg) { Bank = Bank };

    public static Take OfScore(string name, string score) =>
        new(name, () => Piece.Record(name, score), ["instruments", "music"], name + score) { Bank = CueSheetFile.OwnBank };

    public static Take Of(Effect effect) => new(effect.Name, effect.Record, ["instruments", "effects"], effect.Line);

    public static Take OfLine(string name, Speaker speaker, Mood mood, string text, string bank) =>
        new(name, () => speaker.Say(text, mood), ["voices"], $"{speaker} {mood} {text}") { Bank = bank };

    /// <summary>Has them recorded side by side.</summary>
    public static CueSource[] Record(List<Take> takes)
    {
        takes.ForEach(take => _ = take.recording.Value);
        return [.. takes.Select(take => take.Cue)];
    }

    static Recording Make(string name, Product product)
    {
        try
        {
            return Recording.FromBytes(product.Make());
        }
        catch (Exception exception) when (exception is FormatException or InvalidDataException)
        {
            throw new InvalidDataException($"{name}: {exception.Message}", exception);
        }
    }
}
