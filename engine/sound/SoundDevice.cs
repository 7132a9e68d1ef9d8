/*
 * Connects the mixer to the default playback device. TryOpen starts SDL's audio, opens a stream in
 * the mixer's own format with Fill as its callback, and hands it to the private constructor, which
 * raises Mixer.HasOutput and sets the stream going. From then on SDL calls Fill when the stream
 * wants data, until Dispose destroys it.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Korvane.Engine;

/// <summary>The loudspeakers: one stream that SDL fills from the <see cref="Mixer"/> on a thread of its own.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    const int BlockSamples = 256 * Mixer.Channels;

    readonly SDL_AudioStream* stream;

    SoundDevice(SDL_AudioStream* stream)
    {
        this.stream = stream;
        Mixer.HasOutput = true;
        // SDL opens such a stream paused; without this call nothing would be heard.
        SDL_ResumeAudioStreamDevice(stream);
    }

    public static SoundDevice? TryOpen()
    {
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = Mixer.Channels, freq = Mixer.SampleRate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0)
            : null;
        if (stream is not null)
            return new SoundDevice(stream);
        Log.Info($"There is no sound device, so the game runs in silence: {SDL_GetError()}");
        return null;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Mixer.HasOutput = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint _, SDL_AudioStream* stream, int neededBytes, int totalBytes)
    {
        var block = stackalloc float[BlockSamples];
        // Hands over whole blocks: a request one byte longer than a block gets two, and the
        // surplus stays queued in the stream.
        for (; neededBytes > 0; neededBytes -= BlockSamples * sizeof(float))
        {
            Mixer.Mix(new Span<float>(block, BlockSamples));
            SDL_PutAudioStreamData(stream, (nint)block, BlockSamples * sizeof(float));
        }
    }
}
