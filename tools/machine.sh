# What ./play, ./test and the tools need of the machine. Each function says on standard error what it does, or what is missing.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 MSBUILDDISABLENODEREUSE=1
# The SDK speaks English, whatever the player speaks, and needs no tables of the world's languages, which small machines lack.
export DOTNET_CLI_UI_LANGUAGE=en DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

packages=(libgl1 libx11-6 libxcursor1 libxext6 libxi6 libxinerama1 libxrandr2 libfontconfig1 fonts-noto-cjk)
has_screen() { [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; }
has_screen || packages+=(xvfb)

say() { echo "$@" >&2; }

need_sdk() {
  if ! dotnet --list-sdks 2>/dev/null | grep -q '^10\.'; then
    say "Brisolo needs the .NET 10 SDK. It is not on this machine, or \"dotnet\" is not on the path."
    exit 1
  fi
}

# Runs one of the programs in this folder, built first if need be. It stays in the caller's folder.
run_tool() {
  need_sdk
  exec dotnet run -c Release --project "$(dirname "${BASH_SOURCE[0]}")/$1" -- "${@:2}"
}

# Runs some of the game's tests for longer than ./test does. Without the last words a name that no test has would pass.
run_long_test() {
  need_sdk
  exec dotnet test tests/Brisolo.Tests -c Release --filter "$@" -- RunConfiguration.TreatNoTestsAsError=true
}

# OpenGL, the libraries of the window, a font with Chinese characters, and a virtual screen for machines without one.
need_window_packages() {
  if ! command -v dpkg-query >/dev/null; then
    if has_screen || command -v Xvfb >/dev/null; then return; fi
    say "Without a screen Brisolo needs Xvfb, beside OpenGL, fontconfig and a font with Chinese characters."
    exit 1
  fi

  local missing
  missing=$(comm -23 <(printf '%s\n' "${packages[@]}" | sort) \
    <(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null | sed -n 's/^installed //p' | sort -u))
  [ -n "$missing" ] || return 0

  local as_root=()
  if [ "$(id -u)" != 0 ]; then
    as_root=(sudo -n)
    if ! sudo -n true 2>/dev/null; then
      local ask="su - -c"
      command -v sudo >/dev/null && ask="sudo sh -c"
      say "Brisolo needs some packages. Please run: $ask 'apt-get update; apt-get install -y" $missing"'"
      exit 1
    fi
  fi

  say "Installing" $missing "..."
  local output
  # Standard input stays with the game, whose script may come from there.
  output=$(install_packages $missing </dev/null 2>&1) || {
    say "$output"
    say "That failed. Brisolo needs these packages:" $missing
    exit 1
  }
}

install_packages() {
  # A source of packages that does not answer need not matter: the others may have all.
  "${as_root[@]}" apt-get update
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive \
    apt-get install -y --no-install-recommends -o DPkg::Lock::Timeout=300 "$@"
}

# Runs a command on a virtual screen that goes away with it. Whoever ends this script ends the command.
on_virtual_screen() {
  local number screen command status=0
  number=$(mktemp)
  # In a session of its own: whoever presses Ctrl+C means the game, which still needs the screen to leave in good order.
  setsid Xvfb -displayfd 3 -screen 0 4096x4096x24 -nolisten tcp 3>"$number" 2>/dev/null &
  screen=$!
  trap "kill $screen 2>/dev/null; rm -f '$number'" EXIT
  while [ ! -s "$number" ]; do
    kill -0 "$screen" 2>/dev/null || { say "The virtual screen did not start."; exit 1; }
    sleep 0.02
  done
  DISPLAY=:$(cat "$number") "$@" <&0 &
  command=$!
  trap "kill $command 2>/dev/null" INT TERM HUP
  wait "$command" || status=$?
  while kill -0 "$command" 2>/dev/null; do status=0; wait "$command" || status=$?; done
  return "$status"
}
