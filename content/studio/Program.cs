/*
 * Records one score or a list of effects into Ogg files from the command line. A file directly
 * inside a folder named scores is one piece; any other is read as effects. The exit code is 0 if
 * everything was saved, 1 if a sound failed and 2 if no file was named.
 */
using Korvane.Studio;

if (args is not [var file, .. var chosen])
{
    Console.WriteLine("""
        Records one source into artifacts/sound, to be listened to. The content builder records everything by itself.
          content/sounds/scores/NAME.txt         a piece, with remarks on its harmony
          content/sounds/effects.txt [NAME...]   these effects, or all
        """);
    return 2;
}

var (name, text, failures) = (Path.GetFileNameWithoutExtension(file), File.ReadAllText(file), 0);
if (Path.GetFileName(Path.GetDirectoryName(Path.GetFullPath(file))) == "scores")
{
    if (TrySave(name, () => Piece.Record(name, text)))
        Console.WriteLine(string.Join('\n', Piece.Remarks(name, text)));
}
else
    Parallel.ForEach(
        Effect.ReadAll(text).Where(effect => chosen is [] || chosen.Contains(effect.Name)), effect => TrySave(effect.Name, effect.Record));
return failures == 0 ? 0 : 1;

bool TrySave(string name, Func<Recording> record)
{
    try
    {
        // Recording comes first, so a sound that fails its checks leaves no new file.
        var (recording, path) = (record(), Path.Combine("artifacts", "sound", name + ".ogg"));
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, recording.Ogg);
        Console.WriteLine($"{path}: {Seconds(recording.Frames):0.0} s");
        return true;
    }
    catch (Exception exception) when (exception is FormatException or InvalidDataException)
    {
        Console.Error.WriteLine($"{name}: {exception.Message}");
        // Effects are recorded in parallel, so a plain increment could lose a failure.
        Interlocked.Increment(ref failures);
        return false;
    }
}
