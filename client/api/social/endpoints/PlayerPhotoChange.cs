/*
 * Sends a set of gallery entries and receives gallery entries back; both arrays start empty rather
 * than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerPhotoChangeRequest : ApiRequest<PlayerPhotoChangeRequest, PlayerPhotoChangeResponse>
{
    public PlayerGallery[] galleries = [];

    public override string GetPath => "/api/player/photo/change";
}

public sealed partial class PlayerPhotoChangeResponse : ApiResponse<PlayerPhotoChangeRequest, PlayerPhotoChangeResponse>
{
    public PlayerGallery[] galleries = [];
}
