namespace Korvane.Engine;

public enum StoryFileKind { Place, Figure, Icon, Music, Effect, Voice, Movie }

/// <summary>Something that a workbook names. What the name stands for is the game's business.</summary>
public sealed record StoryFile(StoryFileKind Kind, string Name);

/// <summary>The pictures of a scenario, loaded before it plays.</summary>
public interface IStoryAssets
{
    /// <summary>Null for what could not be loaded; the story goes on without it.</summary>
    T? Get<T>(string path) where T : class;
}

public enum StorySoundGroup { Bgm, Se, Ambience, Voice }

public interface IStorySound
{
    bool IsVoicePlaying { get; }

    void Play(StorySoundGroup group, string name);

    void Stop(StorySoundGroup group, float seconds);
}
