/*
 * Packs an animated WebP and an optional sound into one file and gives the pictures back by frame
 * number. Load checks the file, and the constructor spreads the pictures over frames of equal
 * length. Decode looks up the picture of a frame, has PaintUpTo bring the shared canvas to it and
 * returns a copy. The canvas and pictureOnCanvas belong together and change only under the gate,
 * which Dispose takes as well.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A movie file: an animated WebP, and perhaps a sound track. It is read whole and left closed.</summary>
public sealed class Reel : IDisposable
{
    const int Signature = 0x31564D4B;

    readonly Lock gate = new();
    readonly SKCodec codec;
    readonly SKCodecFrameInfo[] pictures;
    readonly int[] pictureOfFrame;
    readonly SKBitmap canvas;
    int pictureOnCanvas = -1;

    Reel(SKCodec codec, Cue? sound)
    {
        (this.codec, pictures, Sound) = (codec, codec.FrameInfo, sound);
        canvas = new SKBitmap(codec.Info.WithColorType(SKImageInfo.PlatformColorType).WithAlphaType(SKAlphaType.Premul));
        Seconds = pictures.Sum(static picture => picture.Duration) / 1000.0;

        // The encoder joins frames that look alike into one longer picture.
        double shortest = pictures.Min(static picture => picture.Duration);
        // Each picture fills as many frames as the shortest duration fits into its own: 40, 40 and
        // 120 ms give 0, 1, 2, 2, 2, so five frames. Load turns away durations of 0, which would
        // break the division.
        pictureOfFrame =
            [.. pictures.SelectMany((picture, index) => Enumerable.Repeat(index, (int)Math.Round(picture.Duration / shortest)))];
    }

    internal int Frames => pictureOfFrame.Length;
    internal double Seconds { get; }
    internal Cue? Sound { get; }

    /// <summary>The bytes of a movie file.</summary>
    public static byte[] Write(byte[] animatedWebp, CueSource? sound)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write(Signature);
        writer.Write(animatedWebp.Length);
        writer.Write(animatedWebp);
        // A count of 0 tells Load that there is no sound. The sound has no length of its own and
        // reaches to the end of the file.
        writer.Write(sound?.Frames ?? 0);
        writer.Write(sound?.Layers[0] ?? []);
        return file.ToArray();
    }

    public void Dispose()
    {
        lock (gate)
        {
            codec.Dispose();
            canvas.Dispose();
        }
    }

    /// <exception cref="Exception">The file is missing or damaged.</exception>
    internal static Reel Load(string path)
    {
        using var reader = new BinaryReader(SafeFile.Patiently(() => File.OpenRead(path)));
        var length = (int)reader.BaseStream.Length;
        if (reader.ReadInt32() != Signature)
            throw new InvalidDataException($"{path} is no movie.");
        // A length that is too large is cut to the size of the file, so that it cannot ask for a
        // huge buffer.
        using var webp = SKData.CreateCopy(reader.ReadBytes(Math.Min(reader.ReadInt32(), length)));
        var (soundFrames, ogg) = (Math.Min(reader.ReadInt32(), CueSheetFile.MostFrames), reader.ReadBytes(length));
        return SKCodec.Create(webp) is { FrameCount: > 0 } codec && codec.FrameInfo.All(static picture => picture.Duration > 0)
            ? new Reel(codec, soundFrames > 0 ? new Cue(path, soundFrames, null, [new Wave(soundFrames, () => ogg)]) : null)
            : throw new InvalidDataException($"{path} has no frames.");
    }

    /// <summary>From any thread. Pictures are painted over each other, so the next one is the cheapest.</summary>
    internal SKImage Decode(int frame)
    {
        lock (gate)
        {
            ObjectDisposedException.ThrowIf(codec.Handle == 0, this);
            if (pictureOfFrame[frame] != pictureOnCanvas)
                PaintUpTo(pictureOfFrame[frame]);
            var alpha = pictures[pictureOnCanvas].AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
            // The pixels are copied because the next call paints over the canvas.
            return SKImage.FromPixelCopy(canvas.Info.WithAlphaType(alpha), canvas.GetPixels());
        }
    }

    void PaintUpTo(int picture)
    {
        var first = picture;
        // Goes back to the picture after the one on the canvas, or to one that needs no other.
        // With 2 on the canvas and 5 wanted, 3, 4 and 5 are painted; if 4 stands alone, only 4 and
        // 5.
        while (first - 1 != pictureOnCanvas && pictures[first].RequiredFrame >= 0)
            first--;
        for (var index = first; index <= picture; index++)
        {
            var options = new SKCodecOptions(index, pictures[index].RequiredFrame >= 0 ? index - 1 : -1);
            if (codec.GetPixels(canvas.Info, canvas.GetPixels(), options) is not SKCodecResult.Success and var result)
                throw new InvalidDataException($"Picture {index} is damaged: {result}.");
            pictureOnCanvas = index;
        }
    }
}
